import { frameworkBaseContextDefault } from '../records/defaultEvents'
import { type ContextValues, contextNames } from '../records/models'

/** One thing that reports: a page, its screen, a container or an item. */
export abstract class BaseAnalytics {
  protected baseContexts = frameworkBaseContextDefault()

  /** Adds to what this object tells about itself; fields are only ever added or replaced. */
  updateBaseContext(values: ContextValues = {}) {
    for (const name of contextNames) {
      if (values[name]) this.baseContexts[name] = { ...this.baseContexts[name], ...values[name] }
    }
  }

  /** Forgets what was told before. Further fields travel with every event of this object. */
  replaceBaseContext(values: ContextValues & Record<string, unknown>) {
    this.baseContexts = { ...frameworkBaseContextDefault(), ...values }
  }
}
