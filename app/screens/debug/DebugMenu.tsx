/*
 * Shows the website address from the store above a picker of environments. A choice is dispatched
 * as `changeConfig`, and both the address and the selected option are read from the store, so the
 * menu keeps no copy that could differ from it.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { OptionPicker } from '@zelto/platform/optionPicker'
import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Palette } from '@zelto/theme/palette'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { capitalize } from '@zelto/utils/texts'
import { StyleSheet } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { changeConfig } from '../../store/creators/config'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectUrlEnvironment, selectWebsiteURL } from '../../store/slices/config'
import { UrlEnvironment } from '../../store/urlEnvironments'

const styles = StyleSheet.create({
  title: { color: Palette.carbon, marginVertical: Space[4] },
  url: { marginBottom: Space[5] },
  picker: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Theme.inputBorderColor,
    backgroundColor: Palette.white,
  },
  option: { ...FontWeight.semibold, color: Palette.carbon, fontSize: FontSize[8] },
})

/**
 * Built once, when the module loads. A new member of the enum appears in the picker without a
 * change here. Only the label is reformatted, while `value` stays as the enum has it, since that
 * is what gets dispatched.
 */
const ENVIRONMENTS = Object.values(UrlEnvironment).map(value => ({
  label: capitalize(value.toLowerCase()),
  value,
}))

/** Lets developers and testers choose the back end. */
export const DebugMenu = () => {
  const dispatch = useDispatch()
  // Some hooks are called within the JSX. They have to run in the same order at each render, so
  // none of these elements may become conditional here.
  return (
    <ContentColumn>
      <AppText type="h2" message={messages.urlEnvironment} style={styles.title} />
      <AppText color="calciumBlue700" style={styles.url}>
        {useSelector(selectWebsiteURL)}
      </AppText>
      <OptionPicker
        prompt={useMessageText(messages.apiUrl)}
        options={ENVIRONMENTS}
        value={useSelector(selectUrlEnvironment)}
        onChange={environment => dispatch(changeConfig(environment))}
        style={styles.picker}
        optionStyle={styles.option}
      />
    </ContentColumn>
  )
}
