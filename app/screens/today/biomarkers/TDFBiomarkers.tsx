import { Button } from '@zelto/components/buttons/Button'
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { getNormalizedBiomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { MeterPlus, PlusIconSmall } from '@zelto/icons/handDrawnIcons'
import { GutterView } from '@zelto/theme/GutterView'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { type ReactNode, useContext } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { fetchBiomarkerActions } from '../../../actions/patientActions'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { MAX_CONTENT_WIDTH, ScreenWidthContext } from '../../../components/layout/ScreenWidth'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import SectionHeader from '../../../components/text/SectionHeader'
import { navigateTo } from '../../../navigation/router'
import { ADD_BIOMARKER_MENU_ID, TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { errorBiomarkersSelector } from '../../../store/slices/biometrics'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { type SectionProps, useSectionLoad } from '../useSectionLoad'
import { BiomarkerItem } from './BiomarkerItem'
import { BiomarkerSaveErrorCallout } from './BiomarkerSaveErrorCallout'
import { biomarkersSkeleton } from './biomarkersSkeleton'
import { failedReadings, shownActions } from './shownActions'

/** The menu for further readings is offered as long as one of the kinds has no tile. */
const NUMBER_OF_BIOMARKERS = 5

/** Gives tiles of which four fit side by side into the widest column. */
const WIDE_VIEWPORT_SIZE = 390

const styles = StyleSheet.create({
  content: { marginBottom: Sizes.SECTION_MARGIN_BOTTOM },
  tiles: { gap: Space[4], paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
})

const openMenu = () => {
  logClickEvent(ClickableElement.TodayAddAdditionalBiomarkersButton, getCommonProperties(TODAY_SCREEN_ID))
  navigateTo({ id: ADD_BIOMARKER_MENU_ID })
}

const AddButton = () => (
  <Button
    intent="secondary"
    appearance="outline"
    size="small"
    labelMessage={messages.add}
    iconBefore={<PlusIconSmall />}
    testID={tID('addBiomarker')}
    onPress={openMenu}
  />
)

/** A row that a finger scrolls. A mouse can't, so in a wide window the tiles take several lines. */
const Tiles = ({ isWide, children }: { isWide: boolean; children: ReactNode }) => {
  const width = useContext(ScreenWidthContext)
  if (isWide) return <View style={[styles.tiles, styles.lines]}>{children}</View>
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ width }}
      contentContainerStyle={styles.tiles}
    >
      {children}
    </ScrollView>
  )
}

/** The readings that the patient was asked to take this week, and those that could not be sent. */
export const TDFBiomarkers = ({ allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  const { isLoading, hasFailed, tryAgain } = useSectionLoad(section, () => dispatch(fetchBiomarkerActions()))
  const isWide = useWindowDimensions().width > MAX_CONTENT_WIDTH
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const actions = Object.values(useSelector(selectBiomarkerActionsByIdMap))
  const errors = useSelector(errorBiomarkersSelector)
  const shown = shownActions(actions, plan)
  const glucoseTiles = shown.filter(({ type }) => getNormalizedBiomarker(type) === 'glucose')

  if (!allLoaded) return <SkeletonPlaceholder layout={biomarkersSkeleton} />
  return (
    <View>
      <GutterView fills={false}>
        <SectionHeader
          size="Small"
          blackLabel
          showSeparator={false}
          bottomMargin={false}
          labelMessage={messages.biomarkerHeading}
          icon={<MeterPlus />}
          accessory={shown.length < NUMBER_OF_BIOMARKERS && <AddButton />}
        />
      </GutterView>
      <View style={styles.content}>
        {actions.length ? (
          <Tiles isWide={isWide}>
            {shown.map(action => (
              <BiomarkerItem
                key={action.patientActionId}
                action={action}
                plan={plan}
                saysWhen={glucoseTiles.length > 1}
                viewportSize={isWide ? WIDE_VIEWPORT_SIZE : undefined}
                disabled={!!(errors as Partial<Record<string, unknown[]>>)[action.type]?.length}
              />
            ))}
          </Tiles>
        ) : (
          <GutterView fills={false}>
            {isLoading && <SectionSpinner />}
            {hasFailed && <SectionNotLoaded title={messages.biomarkersNotLoaded} tryAgain={tryAgain} />}
          </GutterView>
        )}
        <GutterView fills={false}>
          {failedReadings(errors, actions).map(reading => (
            <BiomarkerSaveErrorCallout key={reading.id} reading={reading} />
          ))}
        </GutterView>
      </View>
    </View>
  )
}
