/*
 * Renders a picture with and without a thumbnail, sends the load event by hand, and checks the
 * frame's placeholder colour, its size and the thumbnail's blur. `show` returns helpers that look
 * at the screen when they are called, so they describe the latest render: the checks on one render
 * have to end before the next `show`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { Image, StyleSheet } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { ProgressiveImage } from './ProgressiveImage'

const full = { uri: 'https://pictures.example.com/a.png' }
const thumbnail = { uri: 'https://pictures.example.com/a.png?w=50' }

const show = (thumbnailSource?: typeof thumbnail) => {
  render(
    <ZeltoContext theme={designTokens.base}>
      <ProgressiveImage
        imageProps={{
          source: full,
          resizeMode: 'contain',
          width: 900,
          themeHeightProp: 'richTextImageHeight',
        }}
        thumbnailSource={thumbnailSource}
      />
    </ZeltoContext>,
  )
  const picture = ({ uri }: typeof full) =>
    screen.UNSAFE_getAllByType(Image).find(({ props }) => props.source.uri === uri)!
  return {
    picture,
    load: (source: typeof full) => fireEvent(picture(source), 'load'),
    frame: () => StyleSheet.flatten(screen.root.props.style),
  }
}

test('the placeholder goes once there is something to see, and the thumbnail is blurred until then', () => {
  const { imagePlaceholderBackgroundColor } = designTokens.base
  const alone = show()
  expect(alone.frame()).toMatchObject({ height: 300, backgroundColor: imagePlaceholderBackgroundColor })
  // With "contain" the frame gets no width of its own, so the 900 is dropped.
  expect(alone.frame()).not.toHaveProperty('width')
  alone.load(full)
  expect(alone.frame()).not.toHaveProperty('backgroundColor')

  const both = show(thumbnail)
  // Only the full picture has loaded here. That alone has to take the blur off the thumbnail.
  both.load(full)
  expect(both.frame()).toHaveProperty('backgroundColor')
  expect(both.picture(thumbnail).props.blurRadius).toBe(0)
})

test('the thumbnail is as large as a frame whose size is a percentage', () => {
  render(
    <ZeltoContext theme={designTokens.base}>
      <ProgressiveImage
        imageProps={{ source: full, width: '50%', height: '50%' }}
        thumbnailSource={thumbnail}
      />
    </ZeltoContext>,
  )
  const [thumbnailImage] = screen.UNSAFE_getAllByType(Image)
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ width: '50%', height: '50%' })
  // Percentages count from the parent: a thumbnail of 50% in a frame of 50% would be only 25% as
  // wide as the frame's parent.
  expect(StyleSheet.flatten(thumbnailImage!.props.style)).toMatchObject({ width: '100%', height: '100%' })
})
