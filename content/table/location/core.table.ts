/*
 * Declares the three core alert views and one further row.
 */
import { LocationIds, SpecialLocation } from '@/core/const/LocationIds';
import { defineTables } from '../defineTables';
import { alert } from './location';

const { Core } = LocationIds;

/**
 * The SVIP row is a plain object holding just an id, with no path, name or type set here.
 */
export default defineTables({
  cfgLocation: [
    { id: SpecialLocation.SVIP },
    alert(Core.AlertView, 'core/AlertView'),
    alert(Core.AlertMaterialView, 'core/AlertMaterialView'),
    alert(Core.AlertNoTipsView, 'core/AlertNoTipsView', { name: 'core.AlertMaterialView' }),
  ],
});
