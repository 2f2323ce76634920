package com.corvessa.testfaults

import android.os.Handler
import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Faults of the main thread, which JavaScript can't cause. */
class TestFaultsModule : Module() {
  private val mainThread = Handler(Looper.getMainLooper())

  override fun definition() = ModuleDefinition {
    Name("TestFaults")

    Function("crash") { message: String ->
      mainThread.post { throw RuntimeException(message) }
    }

    Function("hang") { milliseconds: Double ->
      mainThread.post { Thread.sleep(milliseconds.toLong()) }
    }
  }
}
