using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using System.Xml;
using System.Xml.Serialization;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Records as XML: in files, or as a text that fits a preference.</summary>
public static class XmlWork
{
    private static readonly XmlWriterSettings Indented = new() { Indent = true, Encoding = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false) };
    private static readonly ConcurrentDictionary<Type, XmlSerializer> Serializers = new();

    public static bool CheckExist(string xmlPath) => File.Exists(xmlPath);

    /// <summary>An existing file is emptied.</summary>
    public static void CreateFile(string xmlPath) => File.WriteAllBytes(xmlPath, []);

    /// <summary>A file that is not there is left alone; a taken name is an error.</summary>
    public static void RenameFile(string dirPath, string fileName, string newFileName)
    {
        if (File.Exists($"{dirPath}/{fileName}")) File.Move($"{dirPath}/{fileName}", $"{dirPath}/{newFileName}");
    }

    public static T Load<T>(string xmlPath, params Type[] extraTypes) where T : class =>
        File.Exists(xmlPath) ? Read<T>(File.ReadAllText(xmlPath), extraTypes) : throw new ArgumentException("Path Error");

    public static T loadXmlFromAsset<T>(string text) where T : class => Read<T>(text, []);

    public static bool CanDeserialize<T>(string xmlPath)
    {
        using var reader = XmlReader.Create(xmlPath);
        return Of(typeof(T), []).CanDeserialize(reader);
    }

    /// <summary>Only into a file that <see cref="CreateFile"/> has made.</summary>
    public static bool Save<T>(string xmlPath, T? xmlData, params Type[] extraTypes) where T : class
    {
        if (xmlData is null || !File.Exists(xmlPath)) return false;
        File.WriteAllBytes(xmlPath, Write(xmlData, extraTypes));
        return true;
    }

    /// <summary>Null when it fails; the log tells why.</summary>
    public static string? Convert2String<T>(T xmlData) where T : class => Try(() => Convert.ToBase64String(Write(xmlData, [])));

    public static T? Convert2Obj<T>(string strData) where T : class => Try(() => Read<T>(Encoding.UTF8.GetString(Convert.FromBase64String(strData)), []));

    private static T? Try<T>(Func<T> work) where T : class
    {
        try
        {
            return work();
        }
        catch (Exception e) when (e is FormatException or InvalidOperationException or XmlException)
        {
            Log.Info("error => " + e.Message);
            return null;
        }
    }

    private static T Read<T>(string xml, Type[] extraTypes) where T : class
    {
        using var reader = XmlReader.Create(new StringReader(xml)); // follows no references to other files
        return (T)Of(typeof(T), extraTypes).Deserialize(reader)!;
    }

    private static byte[] Write<T>(T record, Type[] extraTypes) where T : class
    {
        using var stream = new MemoryStream();
        using (var writer = XmlWriter.Create(stream, Indented)) Of(typeof(T), extraTypes).Serialize(writer, record);
        return stream.ToArray();
    }

    /// <summary>Making one is slow, so it is kept.</summary>
    private static XmlSerializer Of(Type type, Type[] extraTypes) =>
        extraTypes.Length > 0 ? new XmlSerializer(type, WithoutHolders(type), extraTypes, null, null)
        : Serializers.GetOrAdd(type, static type => new XmlSerializer(type, WithoutHolders(type)));

    /// <summary>Who wears an item is no part of the item, nor of whatever holds the item.</summary>
    private static XmlAttributeOverrides WithoutHolders(Type type)
    {
        var overrides = new XmlAttributeOverrides();
        HashSet<Type> seen = [];
        HashSet<(Type, string)> ignored = []; // several parts may share a base
        void Visit(Type part)
        {
            part = part.GetElementType() ?? part.GenericTypeArguments.FirstOrDefault() ?? part;
            if (part.Assembly != typeof(XmlWork).Assembly && part != type || !seen.Add(part)) return;
            foreach (var field in part.GetFields(BindingFlags.Instance | BindingFlags.Public))
            {
                if (!field.IsDefined(typeof(BackReferenceAttr))) Visit(field.FieldType);
                else if (ignored.Add((field.DeclaringType!, field.Name)))
                {
                    overrides.Add(field.DeclaringType!, field.Name, new XmlAttributes { XmlIgnore = true });
                }
            }
        }
        Visit(type);
        return overrides;
    }
}
