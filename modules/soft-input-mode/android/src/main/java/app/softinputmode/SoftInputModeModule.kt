package app.softinputmode

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Sets how the window makes room for the keyboard. */
class SoftInputModeModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SoftInputMode")

    Function("set") { mode: Int ->
      val activity = appContext.currentActivity
      activity?.runOnUiThread { activity.window.setSoftInputMode(mode) }
      Unit
    }
  }
}
