/*
 * Declares three task windows as popups without options, pairing ids from LocationIds.Task with
 * paths in the task folder.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { defineTables } from '../../defineTables';
import { popup } from '../location';

const { Task } = LocationIds;

export default defineTables({
  cfgLocation: [
    popup(Task.OfferTaskView, 'task/OfferTaskView'),
    popup(Task.OfferDispatchView, 'task/OfferDispatchView'),
    popup(Task.OfferTaskLevelView, 'task/OfferTaskLevelView'),
  ],
});
