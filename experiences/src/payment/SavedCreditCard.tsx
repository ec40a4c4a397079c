import { Button } from '@zelto/components/buttons/Button'
import { Card as WhiteCard } from '@zelto/components/cards/Card'
import { styled } from '@zelto/components/styled'
import { Heading, TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import {
  AmericanExpressLogo,
  DiscoverLogo,
  MasterCardLogo,
  VisaLogo,
} from '@zelto/icons/illustrations/cardBrands'
import { type LegacyIcon } from '@zelto/icons/LegacyIconProps'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { View } from 'react-native'
import { type CreditCard, isSavedCard } from './PaymentInfo'

const LOGOS: Partial<Record<string, LegacyIcon>> = {
  Visa: VisaLogo,
  AmericanExpress: AmericanExpressLogo,
  Discover: DiscoverLogo,
  MasterCard: MasterCardLogo,
}

/** The values of the attribute `data-spec`, by which tools of the websites find the parts of a card. */
export const dataSpecs = { creditCardName: 'creditCardName', creditCardMask: 'creditCardMask' }

/** In browsers, this becomes the attribute `data-spec`. */
const dataSpec = (spec: string) => ({ dataSet: { spec } })

const Frame = styled(WhiteCard)(({ theme }) => ({
  alignItems: 'flex-start',
  gap: 16,
  padding: theme.cardPaddingDefault,
}))

const Text = (props: ComponentProps<typeof TessorBody>) => (
  <TessorBody size="small" lineHeightMultiplier={1.5} {...props} />
)

const Card = ({ creditCardType = '', creditCardHolderName, creditCardMaskNumber }: CreditCard) => {
  const Logo = LOGOS[creditCardType]
  return (
    <>
      {Logo && (
        <View accessibilityRole="image" accessibilityLabel={creditCardType}>
          <Logo />
        </View>
      )}
      <View>
        <Text nativeID="credit-card-name" {...dataSpec(dataSpecs.creditCardName)}>
          {creditCardHolderName}
        </Text>
        <Text nativeID="credit-card-mask" {...dataSpec(dataSpecs.creditCardMask)}>
          {creditCardMaskNumber}
        </Text>
      </View>
    </>
  )
}

const NoCard = () => (
  <View>
    <Heading size={4}>{useMessageText(messages.noCcInfo)}</Heading>
    <Text testID="instruction">{useMessageText(messages.clickAddCard)}</Text>
  </View>
)

interface Props {
  creditCard?: CreditCard | null
  /** Whether it is known if there is a card. */
  isLoaded: boolean
  /** Called when the person wants to add a card. */
  onEdit: () => void
}

/** The credit card with which a person pays, or a text that there is none. */
export const SavedCreditCard = ({ creditCard, isLoaded, onEdit }: Props) => {
  const heading = `${useMessageText(messages.yourSavedCard)}:`
  const loading = useMessageText(messages.loading)
  const renderCard = () => {
    if (isSavedCard(creditCard)) return <Card {...creditCard} />
    return isLoaded ? <NoCard /> : <Heading size={4}>{loading}</Heading>
  }
  return (
    <Frame>
      <Heading size={3}>{heading}</Heading>
      {renderCard()}
      {/* Has the same label for people with a saved card, which the new one replaces. */}
      {isLoaded && <Button intent="secondary" labelMessage={messages.addCard} onPress={onEdit} />}
    </Frame>
  )
}
