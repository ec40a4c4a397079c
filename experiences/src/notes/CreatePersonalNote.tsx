import { Button } from '@zelto/components/buttons/Button'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Input } from '@zelto/components/forms/Input'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CalendarPlusIcon } from '@zelto/icons/handDrawnIcons'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { useContext, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const MOST_CHARACTERS = 300
const EVENT_PROPERTIES = { screen_name: '/today', screen_path: '' }

const styles = StyleSheet.create({
  // The drawings at both ends have empty edges.
  header: { flexDirection: 'row', alignItems: 'center', marginLeft: -6, marginRight: -14 },
  // Like the other headings of Today.
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 16, paddingBottom: 12 },
  text: { flex: 1 },
  save: { marginTop: 12 },
})

interface Props {
  /** Gives whether the note was saved. */
  saveNote: (note: string) => Promise<boolean>
  /** Explains what the notes are for. */
  navigateToModal: () => void
  /** What the person had begun to write before. */
  draft?: string
  /** Gets the note at first and after each change. */
  keepDraft?: (note: string) => void
}

/** Takes a note that a person writes to themselves. */
export const CreatePersonalNote = ({ saveNote, navigateToModal, draft = '', keepDraft }: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const [note, setNote] = useState(draft)
  useEffect(() => keepDraft?.(note), [keepDraft, note])
  const [isSaving, setSaving] = useState(false)
  const logClick = (element: string) => analyticsClient?.logClickEvent(element, EVENT_PROPERTIES)

  const save = async () => {
    setSaving(true)
    const isSaved = await saveNote(note)
    setSaving(false)
    // What was typed meanwhile stays.
    if (isSaved) setNote(now => (now.startsWith(note) ? now.slice(note.length).trimStart() : now))
  }
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.title}>
          <View>
            <CalendarPlusIcon />
          </View>
          <AppText type="h2" testID="label" message={messages.noteLabel} style={styles.text} />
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
        maxLength={MOST_CHARACTERS}
        testID="personal-note-input"
        placeholderMessage={messages.notePlaceholder}
        errorMessage={note.length === MOST_CHARACTERS ? messages.noteCharacterLimit : undefined}
        value={note}
        onChangeText={setNote}
        onFocus={() => logClick('Focus on Personal Note Textarea')}
      />
      {note !== '' && (
        <Button
          intent="secondary"
          labelMessage={messages.noteSaveButton}
          loading={isSaving}
          disabled={isSaving}
          style={styles.save}
          onPress={() => void save()}
        />
      )}
    </View>
  )
}
