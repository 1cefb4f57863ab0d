import type * as native from './appUpdates';

/** A browser gets the newest app each time it opens the page. */
export const isCodePushVersion: typeof native.isCodePushVersion = false;
export const getUpdateNews: typeof native.getUpdateNews = async () => undefined;
export const downloadUpdate: typeof native.downloadUpdate = async () => undefined;
export const restartApp: typeof native.restartApp = async () => window.location.reload();
