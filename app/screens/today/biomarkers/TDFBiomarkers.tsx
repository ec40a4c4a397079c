import { Button } from '@zelto/components/buttons/Button'
import { SkeletonPlaceholder } from '@zelto/components/progress/SkeletonPlaceholder'
import { PlusIconSmall } from '@zelto/icons/handDrawnIcons'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { View } from 'react-native'
import { fetchBiomarkerActions } from '../../../actions/fetchBiomarkerActions'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { SectionSpinner } from '../../../components/notices/SectionSpinner'
import { navigateTo } from '../../../navigation/router'
import { ADD_BIOMARKER_MENU_ID, TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { BIOMARKERS, kindOfReading } from '../../../readings/biomarkers'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { errorBiomarkersSelector } from '../../../store/slices/biometrics'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { type SectionProps, useDailySectionLoad } from '../useSectionLoad'
import { BiomarkerItem } from './BiomarkerItem'
import { BiomarkerSaveErrorCallout } from './BiomarkerSaveErrorCallout'
import { BiomarkersHeader } from './BiomarkersHeader'
import { biomarkersSkeleton } from './biomarkersSkeleton'
import { BiomarkerTiles } from './BiomarkerTiles'
import { failedReadings, shownActions } from './shownActions'

/** The menu for further readings is offered as long as one of the kinds has no tile. */
const NUMBER_OF_BIOMARKERS = Object.keys(BIOMARKERS).length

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

/** The readings that the patient was asked to take this week, and those that could not be sent. */
export const TDFBiomarkers = ({ allLoaded, ...section }: SectionProps) => {
  const dispatch = useDispatch()
  const { today, isLoading, hasFailed, tryAgain } = useDailySectionLoad(section, () =>
    dispatch(fetchBiomarkerActions()),
  )
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const actions = Object.values(useSelector(selectBiomarkerActionsByIdMap))
  const errors = useSelector(errorBiomarkersSelector)
  const failed = failedReadings(errors, actions)
  const shown = shownActions(actions, plan)
  // Tiles for glucose at a certain time have types such as "fasting blood glucose", and are never disabled.
  const blockedKinds: string[] = failed
    .filter(({ needsAttention }) => needsAttention)
    .map(({ type }) => kindOfReading(type))

  if (!allLoaded) return <SkeletonPlaceholder layout={biomarkersSkeleton} />
  return (
    <View>
      <BiomarkersHeader accessory={shown.length < NUMBER_OF_BIOMARKERS && <AddButton />} />
      {actions.length ? (
        <BiomarkerTiles>
          {viewportSize =>
            shown.map(action => (
              <BiomarkerItem
                key={action.patientActionId}
                action={action}
                today={today}
                plan={plan}
                viewportSize={viewportSize}
                disabled={blockedKinds.includes(action.type)}
              />
            ))
          }
        </BiomarkerTiles>
      ) : (
        <GutterView fills={false}>
          {isLoading && <SectionSpinner />}
          {hasFailed && <SectionNotLoaded title={messages.biomarkersNotLoaded} tryAgain={tryAgain} />}
        </GutterView>
      )}
      <GutterView fills={false}>
        {failed.map(reading => (
          <BiomarkerSaveErrorCallout key={reading.id} reading={reading} />
        ))}
        {/* A notice comes by itself and moves the others, and its "Delete" asks nothing. */}
        <LatePressShield key={failed.length} />
      </GutterView>
    </View>
  )
}
