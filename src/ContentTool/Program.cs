using Gorvath.ContentTool;

switch (args)
{
    case ["data", var content, var sources, var output]:
        return DataBuild.Run(content, sources, output);
    case ["texts", var content, var output]:
        return DataBuild.RunTexts(content, output);
    case ["pictures", var content, var modules, var file]:
        var faults = PictureTable.Build(content, modules, file);
        foreach (string fault in faults) Console.Error.WriteLine($"{Path.Combine(content, fault.Replace("): ", "): error CONTENT: "))}");
        return faults.Count;
    case ["sheets" or "parts" or "scene", _, ..]:
        return Sheets.Run(args[0], args[1..]);
    default:
        Console.Error.WriteLine("data CONTENT SOURCES OUTPUT, pictures CONTENT PACKAGES FILE, sheets FOLDER");
        return 1;
}
