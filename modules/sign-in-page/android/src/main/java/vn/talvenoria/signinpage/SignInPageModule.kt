package vn.talvenoria.signinpage

import android.app.ActivityManager
import android.content.Context
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What `expo-web-browser` opens pages from, in a task of its own. It ends with the page. */
private const val OPENER = "expo.modules.webbrowser.BrowserProxyActivity"

class SignInPageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SignInPage")

    Function("bringBack") {
      val page = findPage()
      page?.moveToFront()
      page != null
    }

    Function("close") {
      findPage()?.finishAndRemoveTask()
    }
  }

  private fun findPage(): ActivityManager.AppTask? {
    val manager = appContext.reactContext?.getSystemService(Context.ACTIVITY_SERVICE) as? ActivityManager
    return manager?.appTasks?.find(::isOpen)
  }

  private fun isOpen(task: ActivityManager.AppTask) = try {
    // Android remembers a task for a while when nothing of it is left.
    task.taskInfo.run { numActivities > 0 && baseIntent.component?.className == OPENER }
  } catch (_: IllegalArgumentException) {
    // It has ended just now.
    false
  }
}
