using Gorvath.Benchmark;

// dotnet run -c Release --project benchmark [drawing|pictures|start|rest]
string what = args.FirstOrDefault() ?? "drawing";
if (what == "drawing") DrawingBenchmark.Run();
else if (what == "pictures") PictureBenchmark.Run();
else if (what == "start") StartBenchmark.Run();
else if (what == "rest") RestBenchmark.Run();
else Console.Error.WriteLine($"There is no benchmark '{what}': drawing, pictures, start, rest");
