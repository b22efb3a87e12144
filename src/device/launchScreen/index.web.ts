const FADE_MS = 250;

// The page brings a launch screen of its own, for the time until the scripts have loaded.

export function keepLaunchScreen() {}

export function hideLaunchScreen() {
  const launch = document.getElementById('launch');
  if (launch) {
    launch.style.opacity = '0';
    setTimeout(() => launch.remove(), FADE_MS);
  }
}
