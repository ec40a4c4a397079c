/*
 * Shows the pictures of a support ticket as thumbnails, with a button to add another. It keeps no
 * list of its own: additions and deletions go to the parent through `onAdd` and `onDelete`, and
 * the new list comes back as `pictures`. Adding goes from the action sheet to the image picker,
 * and deleting goes through a confirmation.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { showActionSheet } from '@zelto/platform/actionSheet'
import { alert } from '@zelto/platform/dialogs'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { intlFormatMessage } from '@zelto/utils/messages'
import { Image, StyleSheet, View } from 'react-native'
import {
  getActionSheetOptions,
  handleActionSheetSelection,
  handleImagePickerError,
} from '../../actions/pictures/imagePicker'
import { type Ticket } from '../../actions/submitTicket'

/**
 * With five pictures the button to add one is still there; with the sixth it disappears. Nothing
 * else here enforces the limit.
 */
const MAX_PICTURES = 6

/**
 * The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
 * variable.
 */
const FileIcon = ICON_SVGS['icon-file']

const styles = StyleSheet.create({
  section: { gap: Space[4], alignItems: 'flex-start' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: Space[4] },
  picture: { width: 100, height: 100 },
  badge: {
    position: 'absolute',
    top: Space[2],
    right: Space[2],
    padding: Space[1],
    borderRadius: 12,
    backgroundColor: Colors.carbonGray900,
  },
  add: { flexDirection: 'row', alignItems: 'center', gap: Space[3] },
  addLabel: { color: Theme.linkColor },
})

/**
 * Taken from the ticket's own type, so that the two can't drift apart.
 */
type Picture = Ticket['attachments'][number]

/**
 * `onDelete` runs only from the "delete" button. "Cancel" has no handler, so it just closes the
 * dialog.
 */
const confirmDeletion = (onDelete: () => void) =>
  alert(intlFormatMessage(messages.deleteImageQuestion), '', [
    { text: intlFormatMessage(messages.cancel), style: 'cancel' },
    { text: intlFormatMessage(messages.delete), style: 'destructive', onPress: onDelete },
  ])

/**
 * The whole picture is the press target, and the badge only hints at what a press does. `number`
 * is the position counted from 1, so that a screen reader can tell the thumbnails apart. It shifts
 * when an earlier picture is deleted.
 */
const Thumbnail = ({ uri, number, onDelete }: Picture & { number: number; onDelete: () => void }) => (
  <PressTarget
    accessibilityLabel={useMessageText(messages.deleteScreenshot, { number })}
    onPress={() => confirmDeletion(onDelete)}
  >
    <Image source={{ uri }} resizeMode="cover" style={styles.picture} />
    <View style={styles.badge}>
      <FontIcon name="close" size={14} />
    </View>
  </PressTarget>
)

interface Props {
  pictures: Picture[]
  onAdd: (picture: Picture) => void
  /**
   * Gets the very object from `pictures`, not a copy. `ContactSupport` relies on this, as it finds
   * the picture to remove by identity.
   */
  onDelete: (picture: Picture) => void
}

/** The screenshots of a ticket for the support team. A press on one of them asks whether to delete it. */
export const Attachments = ({ pictures, onAdd, onDelete }: Props) => {
  // The choice has to be known before the picker can start, so the two steps are awaited in turn.
  // Both take as long as the person needs, and the ticket may change in the meantime.
  const addPicture = useSinglePress(async () => {
    const choice = await showActionSheet(getActionSheetOptions())
    await handleActionSheetSelection(
      response => {
        // Only the first asset is used, so each run adds at most one picture. A response without
        // an address goes to the error handler and leaves the ticket as it was.
        const uri = response.assets?.[0]?.uri
        if (uri) onAdd({ uri })
        else handleImagePickerError(response)
      },
      undefined,
      choice,
    )
  })
  return (
    <View style={styles.section}>
      <AppText bold message={messages.supportAttachments} />
      {!!pictures.length && (
        <View style={styles.pictures}>
          {pictures.map((picture, index) => (
            <Thumbnail key={picture.uri} {...picture} number={index + 1} onDelete={() => onDelete(picture)} />
          ))}
        </View>
      )}
      {pictures.length < MAX_PICTURES && (
        <PressTarget
          hitSlop={{ top: 8, bottom: 8 }}
          pressedOpacity={0.6}
          onPress={addPicture}
          style={styles.add}
        >
          <FileIcon width={16} height={24} color={Theme.linkColor} />
          <AppText message={messages.addScreenshot} style={styles.addLabel} />
        </PressTarget>
      )}
    </View>
  )
}
