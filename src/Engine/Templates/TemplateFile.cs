using System.Xml;
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>
/// One parsed file of content/templates. Its root is an object, or a <c>template</c> element whose attributes are the
/// parameters with their defaults and whose <c>case</c> elements list the members of a family.
/// </summary>
internal sealed class TemplateFile
{
    private static readonly Dictionary<string, TemplateFile> files = [];

    static TemplateFile() => Content.Changed += files.Clear;

    private TemplateFile(string path)
    {
        File = Content.Display(path);
        try
        {
            XElement root = XDocument.Load(path, LoadOptions.SetLineInfo).Root!;
            if (root.Name.LocalName != "template")
            {
                Body = root;
                return;
            }
            IsPart = true;
            foreach (XAttribute parameter in root.Attributes()) Parameters[parameter.Name.LocalName] = parameter.Value;
            foreach (XElement element in root.Elements())
            {
                if (element.Name.LocalName == "case") Cases.Add(element);
                else if (Body is null) Body = element;
                else ContentFaults.Report(File, Line(element), "A template has one root object");
            }
            if (Body is null) ContentFaults.Report(File, Line(root), "A template needs a root object");
        }
        catch (XmlException exception)
        {
            ContentFaults.Report(File, exception.LineNumber, exception.Message);
        }
    }

    public string File { get; }

    /// <summary>Written to be placed in others: its root is a <c>template</c> element.</summary>
    public bool IsPart { get; }

    public XElement? Body { get; }

    public Dictionary<string, string> Parameters { get; } = [];

    public List<XElement> Cases { get; } = [];

    public static TemplateFile Open(string path)
    {
        if (!files.TryGetValue(path, out TemplateFile? file)) files[path] = file = new TemplateFile(path);
        return file;
    }

    public static int Line(XObject node) => ((IXmlLineInfo)node).LineNumber;
}
