using Gorvath.Benchmark;

// dotnet run -c Release --project benchmark [drawing|pictures|start|rest|window|pace|floors|careers|soak]
const string memory = "/dev/shm";
if (Directory.Exists(memory)) Environment.SetEnvironmentVariable("TMPDIR", memory); // what is measured is the game, not the disk
string what = args.FirstOrDefault() ?? "drawing";
if (what == "drawing") DrawingBenchmark.Run();
else if (what == "pictures") PictureBenchmark.Run();
else if (what == "start") StartBenchmark.Run();
else if (what == "rest") RestBenchmark.Run();
else if (what == "window") WindowBenchmark.Run();
else if (what == "pace") PaceBenchmark.Run();
else if (what == "floors") FloorsBenchmark.Run();
else if (what == "careers") CareersBenchmark.Run(args[1..]);
else if (what == "soak") return CareersBenchmark.Soak(args[1..]);
else if (what == "career") new Career(Options.Read(args[1..], new Options())).Play(); // one of those two, in a process of its own
else Console.Error.WriteLine($"There is no benchmark '{what}': drawing, pictures, start, rest, window, pace, floors, careers, soak");
return 0;
