import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from '../../safeArea'
import { TOP_BAR_HEIGHT } from '../constants'
import type { Options } from '../types'
import { BackButton } from './BackButton'
import { TopBarComponent } from './TopBarComponent'
import { TopBarSide } from './TopBarSide'
import { TopBarTitle } from './TopBarTitle'

const styles = StyleSheet.create({
  row: { height: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
})

interface Props {
  /** The id of the screen below. */
  componentId: string
  options: Options
  /** Shows a back button, unless the options have other buttons for its place. */
  canGoBack: boolean
}

/** The bar above a screen: its title, with buttons on both sides. */
export const TopBar = ({ componentId, options: { topBar = {}, words }, canGoBack }: Props) => {
  const { top, left, right } = useSafeAreaInsets()
  const { background, border, title = {}, backButton, leftButtons = [], rightButtons = [] } = topBar
  // A title that is a component takes all the room between the buttons.
  const isTitleCentered = !title.component
  return (
    <View
      style={{
        paddingTop: top,
        paddingLeft: left,
        paddingRight: right,
        backgroundColor: background,
        borderBottomWidth: border?.width ?? StyleSheet.hairlineWidth,
        borderColor: border?.color,
      }}
    >
      <View style={styles.row}>
        <TopBarSide side="left" isTitleCentered={isTitleCentered}>
          {canGoBack && !leftButtons.length && (
            <BackButton screenId={componentId} color={backButton?.color} label={words?.back} />
          )}
          {leftButtons.map(({ id, component }) => (
            <TopBarComponent key={id} component={component} componentId={componentId} />
          ))}
        </TopBarSide>
        <TopBarTitle title={title} componentId={componentId} translate={words?.textOf} />
        <TopBarSide side="right" isTitleCentered={isTitleCentered}>
          {rightButtons.map(({ id, component }) => (
            <TopBarComponent key={id} component={component} componentId={componentId} />
          ))}
        </TopBarSide>
      </View>
    </View>
  )
}
