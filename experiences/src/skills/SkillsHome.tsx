import { LinkTile } from '@zelto/components/cards/LinkTile'
import { type AnalyticsClient, type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Callout } from '@zelto/components/notices/Callout'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { fontFamily } from '@zelto/components/text/typography'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { type SkillTemplate } from '@zelto/wire/skills'
import { StyleSheet, Text, type TextStyle, useWindowDimensions, View } from 'react-native'
import { useContentLoad } from '../content/LoadedContent'
import { openInBrowser } from '../questionnaire/openInBrowser'
import {
  calculateJustifyContent,
  calculateTileHeightPixels,
  calculateTileWidthPercentage,
  getColorForTile,
} from './tileLayout'

const styles = StyleSheet.create({
  introduction: { marginVertical: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { marginVertical: 7 },
})

/** Skills without a title or a URL are left out: their tiles would be empty or lead nowhere. */
const loadSkills = async (client: RestClient): Promise<SkillTemplate[]> => {
  const skills: unknown = await client.get('/api/v1/actions/templates?location=skills')
  if (!Array.isArray(skills)) throw new Error('The answer has no skills')
  return skills.filter((skill: SkillTemplate | null) => skill?.title && skill.url)
}

const Introduction = () => {
  const theme = useTheme()
  return (
    <Text
      style={[
        styles.introduction,
        {
          color: theme.textSubHeadingColor,
          fontFamily: fontFamily(theme, 'textSubHeading'),
          fontSize: theme.textSubHeadingFontSize,
          fontWeight: theme.textSubHeadingFontWeight as TextStyle['fontWeight'],
        },
      ]}
    >
      {useMessageText(messages.skillsIntroduction)}
    </Text>
  )
}

interface Props {
  client: RestClient
  analyticsClient: AnalyticsClient
  /** Opens a lesson by its URL. By default it opens in the browser, outside of the app. */
  navigationFn?: (url: string) => void
}

/**
 * The skills that a patient can learn: an introduction, and a tile for each skill, which opens a short lesson on the
 * programme's website. If there are no skills, the page has only the introduction.
 */
export const InnerSkillsHome = ({ client, analyticsClient, navigationFn = openInBrowser }: Props) => {
  const { width } = useWindowDimensions()
  const { data: skills, isLoading, hasFailed, tryAgain } = useContentLoad(() => loadSkills(client))
  const openLesson = ({ title, url }: SkillTemplate) => {
    analyticsClient.logClickEvent('Skills Home Tile', {
      screen_name: 'Skills Home',
      screen_path: '/skills-home',
      destination_path: url,
      skill_title: title,
    })
    navigationFn(url)
  }
  return (
    <View>
      <Introduction />
      {isLoading && <Spinner />}
      {hasFailed && (
        <Callout
          title={messages.contentFetchErrorMessage}
          primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
        />
      )}
      {skills && (
        <View style={[styles.tiles, { justifyContent: calculateJustifyContent(width) }]}>
          {skills.map(skill => {
            const [backgroundColor, labelColor] = getColorForTile(skill.title)
            return (
              <View
                key={skill.id}
                style={[
                  styles.tile,
                  {
                    width: `${calculateTileWidthPercentage(width)}%`,
                    // The tile grows if a long title in a large font needs more space.
                    minHeight: calculateTileHeightPixels(width),
                  },
                ]}
              >
                <LinkTile
                  title={skill.title}
                  backgroundColor={backgroundColor}
                  labelColor={labelColor}
                  onTilePress={() => openLesson(skill)}
                />
              </View>
            )
          })}
        </View>
      )}
    </View>
  )
}

export const SkillsHome = withZelto(InnerSkillsHome)
