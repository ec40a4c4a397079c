import { appendFile } from '@zelto/platform/fileTransfer'
import { cloneDeep } from '@zelto/utils/values'
import { type AssistantDialog, ResponseType } from './AssistantDialog'
import { convertDialogToResponse } from './dialogOnWire'

/** The form that sends an answered dialog: its pictures, and then the dialog, in which their names stand for them. */
export const formatDialogForRequest = async (dialog: AssistantDialog) => {
  const form = new FormData()
  const copy = cloneDeep(dialog)
  for (const [promptIndex, { responses = [] }] of copy.prompts.entries())
    for (const [index, response] of responses.entries()) {
      if (response.responseType !== ResponseType.IMAGE || !response.responseValue) continue
      const name = `image-${promptIndex}-${index}`
      await appendFile(form, name, response.responseValue, name, 'image/jpeg')
      response.responseValue = name
    }
  form.append('dialog_data', JSON.stringify(convertDialogToResponse(copy)))
  return form
}
