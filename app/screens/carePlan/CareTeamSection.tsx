/*
 * Turns the care team into a list of two to four rows, clinicians before coaches. The permanent
 * clinician and the permanent coach keep their rows even when nobody is assigned, and the row then
 * says so.
 */
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { messages } from '@zelto/translations/messages'
import { type UserCareTeam } from '../../store/slices/userCareTeam'
import { CareTeamMemberRow } from './CareTeamMemberRow'

/** The patient's care team. Stand-ins are listed only while there are any. */
export const CareTeamSection = ({ userCareTeam }: { userCareTeam: UserCareTeam }) => {
  const { permanentClinician, coveringClinician, permanentCoach, coveringCoach } = userCareTeam
  return (
    <SeparatedList showLast={false} space={4}>
      <CareTeamMemberRow label={messages.permanentClinician} member={permanentClinician} />
      {coveringClinician?.fullname && (
        <CareTeamMemberRow label={messages.coveringClinician} member={coveringClinician} />
      )}
      <CareTeamMemberRow
        label={messages.permanentCoach}
        member={permanentCoach}
        explanation={messages.permanentCoachExplanation}
      />
      {coveringCoach?.fullname && (
        <CareTeamMemberRow
          label={messages.coveringCoach}
          member={coveringCoach}
          explanation={messages.coveringCoachExplanation}
        />
      )}
    </SeparatedList>
  )
}
