import { Button } from '@zelto/components/buttons/Button'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Input } from '@zelto/components/forms/Input'
import { IconTile, TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CalendarPlusIcon } from '@zelto/icons/handDrawnIcons'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useContext, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const MAX_LENGTH = 300
const EVENT_PROPERTIES = { screen_name: '/today', screen_path: '' }

interface Props {
  /** Resolves with whether the note was saved. Shows an error itself if it wasn't. */
  saveNote: (note: string) => Promise<boolean>
  /** Opens a modal that explains personal notes. */
  navigateToModal: () => void
  /** The text with which the field starts, if the person has written some before. */
  draft?: string
  /** Called with the text after each change, and with the rest of it after a save. */
  keepDraft?: (note: string) => void
}

/** A field in which patients write notes to themselves, such as what they have eaten, and a button that saves them. */
export const CreatePersonalNote = ({ saveNote, navigateToModal, draft = '', keepDraft }: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const logClick = (element: string) => analyticsClient?.logClickEvent(element, EVENT_PROPERTIES)

  const [note, setNote] = useState(draft)
  /** The same text, for `save`: its own `note` is the text from before the request. */
  const latestNote = useRef(draft)
  const changeNote = (text: string) => {
    latestNote.current = text
    setNote(text)
    keepDraft?.(text)
  }

  const [isSaving, setSaving] = useState(false)
  const save = async () => {
    setSaving(true)
    const isSaved = await saveNote(note)
    setSaving(false)
    if (!isSaved) return
    // The person can go on writing during the save. What they have added then stays in the field, and the saved text before it
    // disappears. If they have changed the saved text itself, all of it stays: nobody can tell which part is new, and a note
    // that is saved twice is better than a lost one.
    const currentNote = latestNote.current
    if (currentNote.startsWith(note)) changeNote(currentNote.slice(note.length).trimStart())
  }

  return (
    <View>
      <View style={styles.header}>
        <View style={styles.title}>
          <IconTile>
            <CalendarPlusIcon color={TILE_ICON_COLOR} />
          </IconTile>
          <AppText type="h2" testID="label" message={messages.noteLabel} style={styles.titleText} />
        </View>
        <IconButton
          name="question-circle"
          variant="text"
          size="large"
          accessibilityLabel={useMessageText(messages.noteInfoModalHeader)}
          onPress={() => {
            logClick('View Personal Notes Info Modal')
            navigateToModal()
          }}
        />
      </View>
      <Input
        multiline
        numberOfLines={3}
        maxLength={MAX_LENGTH}
        testID="personal-note-input"
        placeholderMessage={messages.notePlaceholder}
        errorMessage={note.length === MAX_LENGTH ? messages.noteCharacterLimit : undefined}
        value={note}
        onChangeText={changeNote}
        onFocus={() => logClick('Focus on Personal Note Textarea')}
      />
      {note !== '' && (
        <View style={styles.save}>
          <AppText size={4} message={messages.chatUrgency} />
          <Button
            intent="secondary"
            labelMessage={messages.noteSaveButton}
            loading={isSaving}
            disabled={isSaving}
            onPress={() => void save()}
          />
          <AppText type="explanatory" message={messages.noteNotRead} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // The margin makes up for the empty edge of the button.
  header: { flexDirection: 'row', alignItems: 'center', marginRight: -14 },
  // The same distances as those of the other headings on Today.
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16, paddingBottom: 12 },
  titleText: { flex: 1 },
  save: { gap: 12, marginTop: 12 },
})
