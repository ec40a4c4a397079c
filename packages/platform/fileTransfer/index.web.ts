/** Does nothing: a page can't delete a browser's downloads. */
export const disposeTransferSession = async (_id: string): Promise<void> => {}
