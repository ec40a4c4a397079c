/*
 * Draws buttons for navigation and dialog actions and a text field as the header of a list with a
 * hundred numbered rows. The pages and windows opened here are this same screen under the name
 * "TrialScreen", so the actions can be repeated from inside them. Opening and closing actions meet
 * through fixed ids such as "Upper window" and "A note". The text is local state of one screen
 * instance, and the answers to the question overwrite it.
 */
import { alert } from '@zelto/platform/dialogs'
import {
  dismissModal,
  dismissOverlay,
  mergeOptions,
  pop,
  push,
  type ScreenProps,
  showModal,
  showOverlay,
} from '@zelto/platform/navigation'
import { useState } from 'react'
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native'

const styles = StyleSheet.create({
  head: { padding: 20, gap: 12 },
  field: { minHeight: 48, borderWidth: 1, borderRadius: 8, paddingHorizontal: 12, fontSize: 16 },
  button: { minHeight: 48, borderWidth: 1, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  text: { fontSize: 16 },
  row: { paddingHorizontal: 20, paddingVertical: 14 },
})

const rows = Array.from({ length: 100 }, (_, i) => `Row ${i + 1}`)
const titled = (text: string) => ({ topBar: { title: { text } } })

/**
 * Shared by all instances of the screen, because it belongs to the module. The first page pushed
 * is "Page 1" and the next "Page 2", also if another stack opens it. The name is also the
 * component id, so a counter per instance would give two mounted pages the same id.
 */
let opened = 0
const openPage = async (componentId: string) => {
  const name = `Page ${++opened}`
  await push(componentId, { component: { id: name, name: 'TrialScreen', options: titled(name) } })
}
const openTwoWindows = async () => {
  // The windows open one after the other. Without the `await`, nothing here would make "Lower
  // window" finish opening before "Upper window" is requested.
  for (const name of ['Lower window', 'Upper window'])
    await showModal({
      stack: { children: [{ component: { id: name, name: 'TrialScreen', options: titled(name) } }] },
    })
}

/** One screen that can do everything which the shell offers to screens. */
const TrialScreen = ({ componentId }: ScreenProps) => {
  const [text, setText] = useState('')
  // Each key is the label of a button and also its React key, so renaming an action changes what a
  // journey has to look for.
  const actions = {
    'Open a page': () => openPage(componentId),
    'Go back': () => pop(componentId),
    'Open two windows': openTwoWindows,
    'Close the lower window': () => dismissModal('Lower window'),
    'Close the upper window': () => dismissModal('Upper window'),
    'Show a note': () => showOverlay({ component: { id: 'A note', name: 'TrialNote' } }),
    'Hide the note': () => dismissOverlay('A note'),
    'Open a sheet': () =>
      showModal({
        component: { id: 'A sheet', name: 'TrialNote', options: { modal: { overCurrentContent: true } } },
      }),
    'Ask a question': () =>
      alert(
        'Is this right?',
        'A press beside this box counts as no answer.',
        [
          { text: 'No', style: 'cancel', onPress: () => setText('No') },
          { text: 'Yes', onPress: () => setText('Yes') },
        ],
        { cancelable: true, onDismiss: () => setText('No answer') },
      ),
    'Open the menu': () => mergeOptions(componentId, { sideMenu: { left: { visible: true } } }),
  }
  return (
    <FlatList
      data={rows}
      testID={`list of ${componentId}`}
      ListHeaderComponent={
        <View style={styles.head}>
          <TextInput
            aria-label="Kept text"
            placeholder="What you type stays"
            style={styles.field}
            value={text}
            onChangeText={setText}
          />
          {Object.entries(actions).map(([label, act]) => (
            <Pressable
              key={label}
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => void act()}
            >
              <Text style={styles.text}>{label}</Text>
            </Pressable>
          ))}
        </View>
      }
      renderItem={({ item }) => <Text style={[styles.text, styles.row]}>{item}</Text>}
    />
  )
}
export default TrialScreen
