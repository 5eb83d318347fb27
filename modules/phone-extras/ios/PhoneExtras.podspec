Pod::Spec.new do |s|
  s.name             = 'PhoneExtras'
  s.version          = '1.0.0'
  s.summary          = 'What the application needs of iOS and no library offers'
  s.license          = 'UNLICENSED'
  s.author           = 'Tavelo'
  s.homepage         = 'https://tavelo.example'
  s.source           = { git: '' }
  s.platforms        = { ios: '16.4' }
  s.swift_version    = '5.9'
  s.static_framework = true
  s.source_files     = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.dependency 'ExpoModulesCore'
end
