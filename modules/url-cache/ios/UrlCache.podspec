Pod::Spec.new do |s|
  s.name           = 'UrlCache'
  s.version        = '1.0.0'
  s.summary        = 'Keeps no answers on an iPhone'
  s.author         = 'Talvenoria'
  s.homepage       = 'https://talvenoria.example'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
end
