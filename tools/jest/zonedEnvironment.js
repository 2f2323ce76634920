const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment');

const ownZone = process.env.TZ;

/**
 * Gives tests `setTimezone('America/New_York')`, which moves the device. Their own `process.env` is a copy, so setting
 * `TZ` there does nothing.
 */
module.exports = class ZonedEnvironment extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.global.setTimezone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    // The next test file runs in the same process.
    if (ownZone === undefined) delete process.env.TZ;
    else process.env.TZ = ownZone;
    await super.teardown();
  }
};
