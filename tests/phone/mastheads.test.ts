import assert from 'node:assert/strict'
import { ANIMATION_LENGTH } from './modules/lottie'
import { onPhones } from './onPhones'

onPhones(
  'a variant listing stays in place when its video opens',
  async ({ visit, wait, press, find, list }) => {
    await visit('All cuts of one fish')
    await wait(5000)
    const masthead = find('#vlpHeaderWithVideo')
    const { height } = masthead.frame
    await press('#fishQualityPill')

    assert.ok(masthead.frame.height > height, 'The video has not opened.')
    assert.equal(list()!.scrolled.y, 0, 'The page has jumped.')
  },
)

for (const times of [1, 2]) {
  const config = {
    slp_video_masthead_config: { lottieAnimationRepeatCount: times, isAutoScrollEnabled: true },
  }

  onPhones(
    `an animation with a repeat count of ${times} plays so often, rests, and plays once more for a tap`,
    async ({ visit, wait, press }, { playedAnimations }) => {
      const plays = () => playedAnimations.filter(({ props }) => props.sourceURL).length
      await visit('Ready to cook')
      await wait(4 * ANIMATION_LENGTH)
      assert.equal(plays(), times, 'It has not played as often as it should.')

      await press(/See how your/, 4 * ANIMATION_LENGTH)
      assert.equal(plays(), times + 1, 'A tap on the strip has not played it once more.')
    },
    { host: { config } },
  )
}
