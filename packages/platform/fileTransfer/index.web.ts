/** Does nothing: a page can't delete what the browser has downloaded. */
export const disposeTransferSession = async (_id: string): Promise<void> => {}

/** Adds a file that the person has chosen to a form, with the given name and type. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  const content = await (await fetch(uri)).blob()
  form.append(field, new File([content], name, { type }))
}
