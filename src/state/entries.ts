/**
 * Fired when something has changed that the entries on the main screen show: the growth quest, a task to claim, running
 * activities, an invitation to a duel. They read the state again.
 */
export const ENTRIES_UPDATE = 'ENTRIES_UPDATE';
