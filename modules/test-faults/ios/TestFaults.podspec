Pod::Spec.new do |s|
  s.name             = 'TestFaults'
  s.version          = '1.0.0'
  s.summary          = 'Crashes or blocks the main thread to try out monitoring'
  s.author           = 'Corvessa'
  s.homepage         = 'https://corvessa.com'
  s.platforms        = { :ios => '16.4' }
  s.swift_version    = '5.9'
  s.source           = { git: '' }
  s.static_framework = true
  s.source_files     = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
end
