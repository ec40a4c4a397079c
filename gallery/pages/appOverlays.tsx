/*
 * Draws the app's modals, top bars, action sheet, option picker, overlays and card gradients
 * within a page. When the module loads, it sets the app's default options and registers the
 * components that modals and bars refer to by name. A modal goes the long way round: it is
 * requested with showModal, found again in shellState by its id, and drawn in a box through
 * ItemView. The bars skip that and get their options directly.
 */
import AppButton from '@zelto/app/components/buttons/AppButton'
import { ContentColumn } from '@zelto/app/components/layout/ContentColumn'
import FullscreenOverlay from '@zelto/app/components/layout/FullscreenOverlay'
import { BackButton, PANavigationBar } from '@zelto/app/components/layout/PANavigationBar'
import { defaultOptions } from '@zelto/app/defaultOptions'
import { GENERIC_BUTTON, TEXT_BUTTON, ZELTO_WORDMARK } from '@zelto/app/navigation/screenIds'
import { getMoreMenuButton } from '@zelto/app/screens/menu/moreMenu'
import BasicModal from '@zelto/app/screens/modals/BasicModal'
import { closeButton } from '@zelto/app/screens/modals/closeButton'
import GenericButtonComponent from '@zelto/app/screens/modals/GenericButtonComponent'
import InfoModal from '@zelto/app/screens/modals/InfoModal'
import TextButtonComponent from '@zelto/app/screens/modals/TextButtonComponent'
import ZeltoWordmark from '@zelto/app/screens/topBar/ZeltoWordmark'
import { showActionSheet } from '@zelto/platform/actionSheet'
import { Gradient } from '@zelto/platform/gradient'
import { type Options, registerComponents, setDefaultOptions, showModal } from '@zelto/platform/navigation'
import { ItemView } from '@zelto/platform/navigation/ItemView'
import { shellState } from '@zelto/platform/navigation/shellState'
import { TopBar } from '@zelto/platform/navigation/topBar/TopBar'
import { OptionPicker } from '@zelto/platform/optionPicker'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Gradients } from '@zelto/theme/gradients'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { noop } from '@zelto/utils/noop'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * The screen style clips what is drawn in it, so a modal stays in a box of 420 in height.
 */
const styles = StyleSheet.create({
  screen: { width: '100%', height: 420, borderWidth: 1, borderColor: Theme.border, overflow: 'hidden' },
  bar: { width: '100%' },
  overlay: { width: '100%', height: 160 },
  card: { width: 104, gap: 4 },
  patch: { height: 64, borderRadius: 16 },
  picker: { width: '100%', borderWidth: 1, borderRadius: 10, borderColor: Theme.inputBorderColor },
  option: { ...FontWeight.medium, color: Colors.carbonGray900, fontSize: FontSize[6] },
})

// Runs at import, before a sample can be drawn, so the modals opened later start from the app's
// own defaults.
setDefaultOptions(defaultOptions)
// The keys are the names by which a component is asked for: 'BasicModal' in the request of Modal,
// ZELTO_WORDMARK in the title of a bar.
registerComponents({
  BasicModal,
  InfoModal,
  [TEXT_BUTTON]: TextButtonComponent,
  [GENERIC_BUTTON]: GenericButtonComponent,
  [ZELTO_WORDMARK]: ZeltoWordmark,
})

const TEXT = messages.pushNotificationSettingsWarning
/**
 * The keys do three jobs: they name the registered component, serve as the id of the modal, and
 * give the type of Modal's name prop. A new modal needs an entry here and one in
 * registerComponents.
 */
const MODALS = {
  BasicModal: {
    titleText: 'Zelto',
    children: (
      <ContentColumn>
        <AppText message={TEXT} />
      </ContentColumn>
    ),
  },
  InfoModal: { children: [1, 2, 3, 4, 5].map(key => <AppText key={key} message={TEXT} />) },
}

/** A modal as the app shows it. It opens again as soon as it is closed. */
const Modal = ({ name }: { name: keyof typeof MODALS }) => {
  // Matches the id that the stack below is opened with. It is undefined until the modal is in the
  // shared state, and again after it has been closed.
  const modal = shellState.use().modals.find(({ id }) => id === name)
  // Depends on modal so that closing it runs the effect again, which then finds none and opens a
  // new one. While one is open, the check keeps a second from being requested.
  useEffect(() => {
    // The slash sets the component's id apart from the id of the stack around it.
    const component = { id: `/${name}`, name, passProps: MODALS[name] }
    if (!modal) void showModal({ stack: { id: name, children: [{ component }] } })
  }, [modal, name])
  // The box is drawn even without a modal, so the page keeps its height while the modal is away.
  return <View style={styles.screen}>{modal && <ItemView item={modal} isVisible />}</View>
}

/**
 * The merge is shallow: an option given here replaces the whole default of that name. That is why
 * the first bar spreads the default title before it sets the text, while the bar with the wordmark
 * swaps the title for a component altogether.
 */
const Bar = (options: NonNullable<Options['topBar']>) => (
  <View style={styles.bar}>
    <TopBar
      componentId="bar"
      canGoBack={false}
      options={{ topBar: { ...defaultOptions.topBar, ...options } }}
    />
  </View>
)

const Sheet = () => {
  // Undefined until the first answer, so the text under the button starts empty.
  const [chosen, setChosen] = useState<string>()
  const open = async () => {
    // The order fixes the indexes in sheet: save is 0, delete is 1 and marked destructive, cancel
    // is 2. A change to this list needs a change there.
    const options = [messages.save, messages.delete, messages.cancel].map(message =>
      intlFormatMessage(message),
    )
    const title = intlFormatMessage(messages.settings)
    const sheet = { title, options, destructiveButtonIndex: 1, cancelButtonIndex: 2 }
    // The sheet answers with an index, which is turned back into its text: 1 shows the one for
    // delete.
    setChosen(options[await showActionSheet(sheet)])
  }
  return (
    <>
      <AppButton type="secondary" labelMessage={messages.settings} onPress={() => void open()} />
      <AppText>{chosen}</AppText>
    </>
  )
}

const LANGUAGES = [
  { label: 'English', value: 'en' },
  { label: 'Español', value: 'es' },
]

const LanguagePicker = () => {
  // Has to be the value of an entry in LANGUAGES, not its label.
  const [language, setLanguage] = useState('en')
  return (
    <OptionPicker
      prompt="Language"
      options={LANGUAGES}
      value={language}
      onChange={setLanguage}
      style={styles.picker}
      optionStyle={styles.option}
    />
  )
}

/**
 * The gradients are read from the theme, so a new one for cards appears without a change here. The
 * tints are listed by hand, with as const to keep their literal types.
 */
export const appOverlays: Page = {
  title: 'App: modals and overlays',
  largestFont: 1.4,
  samples: {
    'The basic modal: it opens again when it is closed': () => <Modal name="BasicModal" />,
    'The info modal': () => <Modal name="InfoModal" />,
    'The buttons of a top bar: a text, and an icon with a name': () => (
      <Bar
        title={{ ...defaultOptions.topBar?.title, text: 'Zelto' }}
        leftButtons={[closeButton('close')]}
        rightButtons={[getMoreMenuButton()]}
      />
    ),
    'The top bar of Today: the button of the side menu, and the wordmark': () => (
      <Bar title={{ component: { name: ZELTO_WORDMARK } }} leftButtons={[getMoreMenuButton()]} />
    ),
    'The bar above a web page': () => (
      <PANavigationBar
        label={intlFormatMessage(messages.supportCenter)}
        left={<BackButton onPress={noop} />}
        style={styles.bar}
      />
    ),
    'An action sheet': () => <Sheet />,
    'An option picker': () => <LanguagePicker />,
    'FullscreenOverlay, tints': () =>
      (['light', 'dim', 'dark'] as const).map(tint => (
        <View key={tint} style={styles.overlay}>
          <FullscreenOverlay tint={tint}>
            <AppText color="white" alignment="center">
              {tint}
            </AppText>
          </FullscreenOverlay>
        </View>
      )),
    'Gradients of cards': () =>
      Object.entries(Gradients.cards).map(([name, colors]) => (
        <View key={name} style={styles.card}>
          <Gradient colors={colors} angle={Gradients.angle} style={styles.patch} />
          <AppText size={2}>{name}</AppText>
        </View>
      )),
  },
}
