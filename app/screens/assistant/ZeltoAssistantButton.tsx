import { SearchIcon } from '@zelto/icons/svgIconsIndex'
import { captureException } from '@zelto/platform/crashReporter'
import { push, type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { StyleSheet, View } from 'react-native'
import { ZeltoAssistantComponent } from '../../navigation/tabs'
import { setZeltoAssistantParentTabName } from '../../store/creators/appState'
import { useDispatch } from '../../store/hooks'
import { AssistantTooltip } from './AssistantTooltip'
import { setPlaceholderMessage } from './setPlaceholderMessage'

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingLeft: 10,
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.carbonGray300,
    backgroundColor: Colors.white,
  },
  label: { ...FontWeight.normal, flexShrink: 1 },
})

interface Props extends ScreenProps {
  /** The id of the tab that shows the button. The assistant opens on the stack of that tab. */
  parentComponentName: string
  /** Whether a tooltip introduces the assistant. It appears only once on each device. */
  enableZeltoAssistantTooltip?: boolean
}

/** The button in the top bar that opens the assistant. It looks like a search field. */
const ZeltoAssistantButton = ({
  parentComponentName,
  enableZeltoAssistantTooltip = false,
  componentId,
}: Props) => {
  const dispatch = useDispatch()
  const openAssistant = useSinglePress(() => {
    dispatch(setZeltoAssistantParentTabName(parentComponentName))
    push(parentComponentName, ZeltoAssistantComponent).catch(captureException)
  })
  return (
    <>
      <PressTarget hitSlop={6} pressedOpacity={0.7} onPress={openAssistant} style={styles.button}>
        {/* Without a `View` around it, the icon would shrink beside a long label in browsers. */}
        <View>
          <SearchIcon color={Colors.carbonGray600} />
        </View>
        <AppText
          message={setPlaceholderMessage(parentComponentName)}
          color="carbonGray600"
          size={5}
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={styles.label}
        />
      </PressTarget>
      {enableZeltoAssistantTooltip && (
        <AssistantTooltip
          parentComponentName={parentComponentName}
          componentId={componentId}
          onTryOut={openAssistant}
        />
      )}
    </>
  )
}

export default ZeltoAssistantButton
