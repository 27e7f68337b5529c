/*
 * Checks that Device.OpenLink hands an https address unchanged to the browser hook and drops a
 * file address or a program name.
 */
namespace Gridhold.Tests;

public sealed class DeviceTests : GameTest
{
    [Theory]
    [InlineData("https://example.com/a?b=c", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("calc.exe", false)]
    public void Only_web_addresses_are_opened(string address, bool opens)
    {
        string? opened = null;
        // The hook is static, so the old one is put back after the call.
        Action<string> before = Device.Browser;
        Device.Browser = link => opened = link;
        Device.OpenLink(address);
        Device.Browser = before;
        Assert.Equal(opens ? address : null, opened);
    }
}
