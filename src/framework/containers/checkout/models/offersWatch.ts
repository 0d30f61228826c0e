/**
 * Tells, whenever other sections are wholly in sight, whether the customer has come as far as the offers. Until the
 * offers have been seen once, the customer has not.
 */
export function createOffersWatch(onChange: (arePassed: boolean) => void) {
  let wereSeen = false
  let arePassed = false
  return (sections: string[], inSight: string[]) => {
    wereSeen ||= inSight.includes('offersAndBenefits')
    const lowest = inSight.at(-1)
    if (wereSeen && lowest) arePassed = sections.indexOf(lowest) >= sections.indexOf('offersAndBenefits')
    onChange(arePassed)
  }
}
