/*
 * Gathers the handbook's two mediators in one default export, under their own names.
 */
import { GraphtagMediator } from './GraphtagMediator';
import { HandbookMediator } from './HandbookMediator';

export default { GraphtagMediator, HandbookMediator };
