/*
 * Takes the whole view from `rideSkins`, set to the wing.
 */
import { rideSkins } from './rideSkins';

export default rideSkins('wing');
