interface Props {
  /** Of what the host shows above the chat. */
  headingHeight?: number
  /** The person sees the chat. */
  isVisible: boolean
}

const CoachingChat = (_: Props) => null

export default CoachingChat
