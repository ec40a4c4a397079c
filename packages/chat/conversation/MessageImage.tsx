/*
 * Shows a message's pictures as a column of square thumbnails in one chat bubble, and one of them
 * at a time in a modal. A press on a thumbnail stores its address in the state of `MessageImage`,
 * which opens the modal and mounts the large picture. Closing clears the address and unmounts it
 * again. The message's text is not rendered here.
 */
import { animationDuration } from '@zelto/platform/animationDuration'
import { Image } from '@zelto/ui-kit/components/display/Image'
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { Spinner } from '@zelto/ui-kit/components/Spinner'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { ChatItem } from './ChatItem'
import { type ConversationMessage } from './ConversationMessage'

/** The size of a thumbnail, as a share of the window's width. */
const THUMBNAIL_SHARE = 0.8
/**
 * In milliseconds, before `animationDuration` adapts it to the person's animation setting.
 */
const FADE_DURATION = 200

/**
 * Thumbnail and large picture share this source, so a cached copy can serve both, whatever its
 * age.
 */
const sourceOf = (uri: string) => ({ uri, cache: 'force-cache' }) as const

/**
 * `cover` fills the square and crops the rest, so thumbnails are equally large whatever the
 * pictures' proportions.
 */
const Thumbnail = ({ uri, onPress }: { uri: string; onPress: () => void }) => {
  // A window 390 wide gives a side of 312. The hook renders again when the window changes, for
  // example on rotation.
  const side = Math.round(useWindowDimensions().width * THUMBNAIL_SHARE)
  return (
    <Pressable accessibilityLabel="Open picture" onPress={onPress}>
      {/* The thumbnail is wider than its bubble, which cuts off both sides. */}
      <Flex
        direction="column"
        align="center"
        overflow="hidden"
        borderRadius="B"
        backgroundColor="gray100"
        testID="image-container"
      >
        <Image
          source={sourceOf(uri)}
          width={side}
          height={side}
          resizeMode="cover"
          testID={`thumbnail-image-${uri}`}
        />
      </Flex>
    </Pressable>
  )
}

/** A picture as large as the window, which fades in once it has loaded. */
const FullsizeImage = ({ uri }: { uri: string }) => {
  const { width, height } = useWindowDimensions()
  // The image has to be mounted while it is still transparent, or it would never load and end this
  // state. `onLoadEnd` also fires after a failure, so the spinner doesn't stay forever.
  const [isLoading, setIsLoading] = useState(true)
  return (
    <>
      <Box.Animated
        initial={{ opacity: 0 }}
        animate={{ opacity: isLoading ? 0 : 1 }}
        transition={{ duration: animationDuration(FADE_DURATION) }}
        testID="fullsize-image-container"
      >
        <Image
          source={sourceOf(uri)}
          width={width}
          height={height}
          resizeMode="contain"
          onLoadEnd={() => setIsLoading(false)}
          testID="fullsize-image"
        />
      </Box.Animated>
      {isLoading && (
        <Box position="absolute">
          <Spinner color="white" />
        </Box>
      )}
    </>
  )
}

/** The pictures of a message as thumbnails. A press on one of them opens it in full size. */
export const MessageImage = ({ item: { type, author, sentOn, content } }: { item: ConversationMessage }) => {
  // The address is also the modal's open state: undefined means closed.
  const [openedPicture, setOpenedPicture] = useState<string>()
  const close = () => setOpenedPicture(undefined)
  return (
    <ChatItem type={type} author={author} footer={<ChatItem.Timestamp sentOn={sentOn} />}>
      <Flex direction="column" gap={1.5} paddingVertical={1.5}>
        {content.pictures.map((uri, index) => (
          <Thumbnail key={index} uri={uri} onPress={() => setOpenedPicture(uri)} />
        ))}
      </Flex>
      <Modal.Root isOpen={!!openedPicture} onClose={close} accessibilityLabel="Picture">
        <Modal.Overlay>
          <Pressable expand accessibilityLabel="Close picture" onPress={close} testID="modal-close">
            <Flex expand align="center" justify="center" backgroundColor="black">
              {openedPicture && <FullsizeImage uri={openedPicture} />}
            </Flex>
          </Pressable>
        </Modal.Overlay>
      </Modal.Root>
    </ChatItem>
  )
}
