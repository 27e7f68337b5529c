namespace Gridhold.PublisherSdk;

/// <summary>Checks the documents in content/strategy, and that the build has put them into the program as they are.</summary>
public sealed class StrategyCheck : ContentCheck
{
    // Those who look for products and ads in the document come later.
    public override int Order => 15;

    public override void Run(Action<string> fault)
    {
        // Products are sold under the names of this machine's store.
        HelvoSDK.Bridge ??= new DesktopBridge();
        foreach (string path in Content.Paths("strategy"))
        {
            string[] lines = File.ReadAllLines(path);
            HVOPStrategy.Instance.Use(string.Join('\n', lines));
            HVOAutoCheckout.Instance.StartCheckout();
            foreach (StrategyFault found in HVOAutoCheckout.Instance.Faults)
            {
                int line = Array.FindIndex(lines, text => text.Contains($"\"{found.Name}\"", StringComparison.Ordinal)) + 1;
                fault($"{Content.Display(path)}({line}): {found}");
            }
            if (HVOPStrategy.ReadShipped(Path.GetFileNameWithoutExtension(path)) != File.ReadAllText(path)) fault($"{Content.Display(path)}(1): the program holds another one; build it anew");
        }
    }
}
