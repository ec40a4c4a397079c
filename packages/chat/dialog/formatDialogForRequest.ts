import { appendFile } from '@zelto/platform/fileTransfer'
import { cloneDeep } from '@zelto/utils/values'
import { type AssistantDialog, ResponseType } from './AssistantDialog'
import { convertDialogToResponse } from './dialogOnWire'

/**
 * The body of the request that sends an answered dialog: first a part for each picture, then the dialog as JSON. There, each
 * picture is represented by the name of its part, in place of its local address.
 */
export const formatDialogForRequest = async (dialog: AssistantDialog) => {
  const form = new FormData()
  const copy = cloneDeep(dialog)
  for (const [promptIndex, { responses = [] }] of copy.prompts.entries())
    for (const [responseIndex, response] of responses.entries()) {
      if (response.responseType !== ResponseType.IMAGE || !response.responseValue) continue
      const partName = `image-${promptIndex}-${responseIndex}`
      await appendFile(form, partName, response.responseValue, partName, 'image/jpeg')
      response.responseValue = partName
    }
  // Despite its name, the function converts for a request: the "response" is what the person has answered.
  form.append('dialog_data', JSON.stringify(convertDialogToResponse(copy)))
  return form
}
