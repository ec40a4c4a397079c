import { journey, wordsOf } from './journey'

journey(
  'the last step of a stage opens the treatment journey, which leads on to the next stage and back to Today',
  async ({ page, logIn, look, spoil }) => {
    const press = (name: string, options?: { clickCount: number; delay: number }) =>
      page
        .getByRole('button', { name: wordsOf(name) })
        .first()
        .click(options)
    const nextStage = /Thrive on your Zelto lifestyle|Disfrute su estilo de vida Zelto/
    await logIn('reversal')
    await spoil({ path: '/graphql', operation: 'markAction', status: 503, times: 2 })
    // The card of the journey, which comes later, doesn't push the button away under the mouse.
    await press('Done', { clickCount: 1, delay: 600 })
    // The journey would cover it.
    await press('Retry')
    await page.getByText(wordsOf('Great job! On to the next stage.')).waitFor()
    await press('Continue')
    await look('The treatment journey')
    await press('No')
    await page.getByRole('heading', { name: wordsOf("Tell us why it wasn't helpful") }).waitFor()
    await look('What was not helpful about the journey')
    await press('Cancel')

    await page.getByRole('link', { name: nextStage }).click()
    await page.getByText(wordsOf('Key Milestones')).waitFor()
    await look('A stage of the treatment journey')
    await press('See Course details')
    await page.getByText(wordsOf('Course Activities')).waitFor()
    await look('A course of the treatment journey')
    // The second press of a double one doesn't reach the stage.
    await press('Back', { clickCount: 2, delay: 50 })
    await press('See Course details')
    await press('View on Today screen')
    await page.getByRole('button', { name: nextStage }).waitFor()
  },
)
