/*
 * Renders a fixed list of guide links below a header, and under them a row that opens the chat. A
 * press on a guide goes through one handler, which dispatches the click to the store and then
 * navigates to the guide's full address. The chat row navigates without dispatching anything. The
 * component takes no props and holds no state, so it looks the same whatever the answer was.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import ModalHeader from '../../components/text/ModalHeader'
import { navigateTo } from '../../navigation/router'
import { CHAT_SCREEN_ID } from '../../navigation/screenIds'
import { OLD_RESOURCES_URL } from '../../settings'
import { clickReflectionResponseLink } from '../../store/creators/reflection'
import { useDispatch } from '../../store/hooks'
import MenuTableRow from '../menu/MenuTableRow'

/**
 * Each path begins with a slash, because it is appended to `OLD_RESOURCES_URL` as it stands. It is
 * also the React key of its row, so two guides can't share a path.
 */
const GUIDES = [
  { title: messages.guideCarbs, path: '/guides/understanding-30-grams-of-carbs-on-zelto/' },
  { title: messages.guideProtein, path: '/guides/protein-getting-it-right/' },
  { title: messages.guidePortions, path: '/guides/portion-sizes/' },
]

const styles = StyleSheet.create({
  table: { backgroundColor: Colors.white },
  chat: { minHeight: Sizes.TABLE_ROW_MIN_HEIGHT, justifyContent: 'center', marginTop: Space[4] },
})

/** Thanks the patient for an answer about a meal, and links to guides and to the coach's chat. */
export const PostMealGlucoseFoodReflectionResponse = () => {
  const dispatch = useDispatch()
  // Takes the full address, not the path. The same string goes into the recorded click and into
  // the navigation, so both name the same guide.
  const openGuide = (url: string) => {
    dispatch(clickReflectionResponseLink(true, 'guide', url))
    navigateTo({ id: url })
  }
  return (
    <View>
      <ModalHeader
        headerMessage={messages.glucoseReflectionHeader}
        subheaderMessage={messages.glucoseReflectionNutritionGuide}
      />
      <View style={styles.table}>
        <SeparatedList>
          {GUIDES.map(({ title, path }) => (
            <PressTarget key={path} pressedOpacity={0.7} onPress={() => openGuide(OLD_RESOURCES_URL + path)}>
              <MenuTableRow
                padded
                accessory={<FontIcon name="icon-chevron" size={20} color={Colors.calciumBlue300} />}
              >
                <AppText type="link" message={title} />
              </MenuTableRow>
            </PressTarget>
          ))}
        </SeparatedList>
      </View>
      <PressTarget
        pressedOpacity={0.7}
        style={styles.chat}
        onPress={() => navigateTo({ id: CHAT_SCREEN_ID })}
      >
        <AppText>
          <AppText type="link" message={messages.glucoseChatPartOne} />
          <AppText message={messages.glucoseChatPartTwo} />
        </AppText>
      </PressTarget>
    </View>
  )
}
