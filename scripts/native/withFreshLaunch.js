const {withMainActivity} = require('expo/config-plugins');

const START = '    super.onCreate(null)\n  }\n';

const FRESH = `    // Android brings an app that it has ended back with the link or notice that once launched it.
    val isOld = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isOld) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }
    super.onCreate(null)
    // Android 12 and 13 would hand the launch screen to the app, to fade it out. Back from another app, it would
    // stay there for good.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }
  }

  // A new letter or display size makes Android build the activity anew. Expo would take the old page away only after
  // the new one has come: home would then never show, and no photo could be picked until the app is ended.
  override fun onDestroy() {
    super.onDestroy()
    if (isChangingConfigurations) {
      reactDelegate?.onHostDestroy()
    }
  }

  // The packages read here what has launched the app: also a link that comes while Android brings it back.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * A link or notice opens its page once, not whenever the customer comes back by the list of recent apps; and who
 * leaves during the start comes back to the app, not to its launch screen.
 */
module.exports = config =>
  withMainActivity(config, changed => {
    const {contents} = changed.modResults;
    if (!contents.includes(START)) {
      throw new Error("Expo's template no longer starts its activity as it did");
    }
    changed.modResults.contents = contents.replace(START, FRESH);
    return changed;
  });
