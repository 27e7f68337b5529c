/*
 * Checks how XML templates become scene objects. Author writes a template or style file into the
 * test content, and Build loads it by address and places it; the tests then look objects up by
 * path and read their components. TestPage, TestRow and TestHook record what was bound and called,
 * so a test can tell whether ids, click handlers and creation hooks worked. TestHook.Created is
 * static and has to be cleared before a test relies on it.
 */
namespace Gridhold.Tests;

public sealed class TemplateTests : ContentTest
{
    [Fact]
    public void Objects_components_and_references_are_as_written()
    {
        Author("templates/page.xml", """
            <rect>
              <TestPage mode="second" place="1,2" tint="#FF0000"/>
              <label id="title" text="@greeting"/>
              <button id="btnPlay" click="OnPlay" size="200,80" anchor="bottom-right" margin="10"/>
              <button name="tab" click="OnTab(3)"/>
              <image id="stars"/><image id="stars"/><image id="stars"/>
              <rect name="box"><panel id="frame" anchor="top-stretch" height="50" margin="5"/></rect>
            </rect>
            """);
        // A text that starts with @ is a key, looked up through these delegates. Wrapping it in
        // angle brackets proves that the lookup took place.
        TemplateTexts.Get = static key => $"<{key}>";
        TemplateTexts.Exists = static _ => true;
        SceneObject root = Build("page");
        var page = root.GetComponent<TestPage>()!;

        Assert.Equal("page", root.Name);
        Assert.Equal((TestMode.Second, new Vector2(1, 2), new Rgba(1, 0, 0)), (page.mode, page.place, page.Tint));
        Assert.Equal("<greeting>", page.Title.Text);
        // Three elements share the id stars, and the page gets them all as a list.
        Assert.Equal(3, page.Stars.Count);
        Assert.True(page.WasBoundAtCreation);
        page.PlayButton.OnClick.Invoke();
        // The handler is written on the button, but the method is found on the page component
        // above it, with 3 passed as argument.
        root.Find("tab")!.GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal(["play", "tab 3"], page.Calls);

        RectLayout button = page.PlayButton.Object.Rect!;
        // The pivot is the middle, so the centre lies margin plus half the size from the corner:
        // -(10 + 100) = -110 and 10 + 40 = 50.
        Assert.Equal((new Vector2(-110, 50), new Vector2(0.5f)), (button.AnchoredPosition, button.Pivot));
        RectLayout frame = root.Find("box/frame")!.Rect!;
        // Stretched in x, the size is relative to the parent: a margin of 5 on both sides makes
        // -10. The height stays 50, and the top edge is 5 below the parent's.
        Assert.Equal((new Vector2(-10, 50), new Vector2(0, -5)), (frame.SizeDelta, frame.AnchoredPosition));
    }

    [Fact]
    public void Hooks_run_from_the_parents_down_after_everything_is_bound()
    {
        Author("templates/tree.xml", """
            <object name="a"><TestHook/><object name="b"><TestHook/></object><object name="c" active="false"><TestHook/></object></object>
            """);
        TestHook.Created.Clear();
        SceneObject root = Build("tree");
        // The hook of c is missing, as its object is inactive; it runs only when c is first made
        // active below.
        Assert.Equal(["a 3", "b 3"], TestHook.Created);
        root.Find("c")!.Active = true;
        Assert.Equal("c 3", TestHook.Created[^1]);
    }

    [Fact]
    public void Templates_place_others_with_parameters_and_slots()
    {
        Author("templates/frame.xml", """
                <template title="none" close="" big="false">
                  <rect><label id="title" text="{title}"/><image id="wide" if="{big}"/><rect name="body"><slot/></rect><rect name="foot"><slot name="foot"/></rect>
                  <button name="close" click="{close}"/></rect>
                </template>
                """);
        Author("templates/page.xml", """
                <rect><TestPage/>
                  <frame id="window" title="Hello" close="OnPlay" pos="0,7">
                    <label id="title" text="mine"/><button id="btnPlay"/>
                    <slot name="foot"><image id="stars" repeat="2" name="star{i}"/></slot>
                  </frame>
                </rect>
                """);
        SceneObject root = Build("page");
        var page = root.GetComponent<TestPage>()!;

        // Both files use the id title. The page gets its own label, even though that lies inside
        // the placed frame, and the frame's label keeps the title passed as parameter.
        Assert.Equal("mine", page.Title.Text);
        Assert.Equal("Hello", root.Find("window/title")!.GetComponent<Label>()!.Text);
        // The frame declares no parameter pos, so the value goes to the layout of its root object.
        Assert.Equal(new Vector2(0, 7), root.Find("window")!.Rect!.AnchoredPosition);
        // The parameter big keeps its default of false, so the element is not built at all.
        Assert.Null(root.Find("window/wide"));
        // Repeated elements count from 1, so the second in the list is star2.
        Assert.Equal("star2", page.Stars[1].Object.Name);
        Assert.Equal("foot", page.Stars[1].Object.Parent!.Name);
        // The handler's name travels through the parameter close, and is then looked up on the
        // page above the frame.
        root.Find("window/close")!.GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal(["play"], page.Calls);
    }

    [Fact]
    public void One_file_serves_a_family_of_addresses()
    {
        // The placeholders in the file name become parameters, and the cases list the values
        // allowed for them. A case may also set other parameters, as muzzle for gun.
        Author("templates/gear_{gear}_{level}.xml", """
                <template muzzle="0,0">
                  <case gear="laser gun" level="1 2"/>
                  <case gear="gun" muzzle="0,4"/>
                  <object><object name="{gear}{level}" pos="{muzzle}"/></object>
                </template>
                """);
        Assert.True(Assets.Exists<Template>("gear_gun_2"));
        Assert.False(Assets.Exists<Template>("gear_bow_2"));
        Assert.Null(Assets.Load<Template>("gear_bow_2").Result);
        // The first case gives two gears times two levels. The second names no level of its own,
        // yet gun has the same two.
        Assert.Equal(["gear_laser_1", "gear_laser_2", "gear_gun_1", "gear_gun_2"], Assets.Addresses<Template>());
        Assert.Equal(new Vector2(0, 4), Build("gear_gun_2").Find("gun2")!.LocalPosition);
        Assert.Equal(Vector2.Zero, Build("gear_laser_1").Find("laser1")!.LocalPosition);
    }

    [Fact]
    public void An_item_is_cloned_as_written_with_references_of_its_own()
    {
        Author("templates/page.xml", """
            <rect><TestPage/><label id="title"/><button id="btnPlay"/>
              <rect name="list"/>
              <button id="row" active="false" click="OnTab(1)"><TestRow/><label id="text" text="new"/></button>
            </rect>
            """);
        SceneObject root = Build("page");
        TestRow row = root.Find("row")!.GetComponent<TestRow>()!;
        // Changes the live row only. The clone must still say "new", which shows that it is built
        // from the template and not copied from the row's present state.
        row.Text.Text = "changed";
        TestRow copy = row.Clone(root.Find("list"));

        // The row is written as inactive to serve as a pattern; its clone is switched on.
        Assert.True(copy.Object.Active);
        Assert.Equal(("new", "changed"), (copy.Text.Text, row.Text.Text));
        // References inside the row point to the clone's own objects, those outside it to the same
        // page.
        Assert.Same(row.Page, copy.Page);
        copy.GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal(["tab 1"], root.GetComponent<TestPage>()!.Calls);
    }

    /// <summary>
    /// Each case pairs a faulty template with the exact message, including file and line.
    /// TestRow.Text is matched by the id text, so case makes no difference.
    /// </summary>
    [Theory]
    [InlineData("<rect><label text='a' colour='#FFFFFF'/></rect>", "content/templates/bad.xml(1): A label has no colour")]
    [InlineData("<rect>\n<label fontSize='big'/></rect>", "content/templates/bad.xml(2): Label.FontSize: The input string 'big' was not in a correct format.")]
    [InlineData("<rect><nothing/></rect>", "content/templates/bad.xml(1): There is no element or template nothing")]
    [InlineData("<rect><use template='gone'/></rect>", "content/templates/bad.xml(1): There is no template gone")]
    [InlineData("<rect><bad/></rect>", "content/templates/bad.xml(1): Template bad uses itself")]
    [InlineData("<rect><Nobody/></rect>", "content/templates/bad.xml(1): There is no component Nobody")]
    [InlineData("<rect><TestRow/></rect>", "content/templates/bad.xml(1): TestRow.Text: no object has the id Text")]
    [InlineData("<rect><TestRow/><image id='text'/></rect>", "content/templates/bad.xml(1): TestRow.Text: Text (line 1) has no Label")]
    [InlineData("<rect><button click='OnNothing'/></rect>", "content/templates/bad.xml(1): No component on the object or above it has a method OnNothing")]
    [InlineData("<rect><label text='{name}'/></rect>", "content/templates/bad.xml(1): There is no parameter name")]
    [InlineData("<rect><image sprite='no_picture'/></rect>", "content/templates/bad.xml(1): Image.Sprite: There is no sprite no_picture")]
    [InlineData("<rect><label style='no_style'/></rect>", "content/templates/bad.xml(1): There is no style no_style")]
    [InlineData("<rect><label></rect>", "content/templates/bad.xml(1): The 'label' start tag on line 1 position 8 does not match the end tag of 'rect'. Line 1, position 16.")]
    public void A_fault_is_told_once_with_its_place_and_something_is_built(string xml, string message)
    {
        Author("templates/bad.xml", xml);
        int times = 0;
        // Counts exact matches only, so a message with a wrong line or wording leaves the count at
        // 0.
        void Count(LogLevel level, string text) => times += text == message ? 1 : 0;
        ExpectError("content/templates/bad.xml(");
        Log.Written += Count;
        Assert.NotNull(Build("bad"));
        // A second build of the same template must not repeat the message; the count covers both
        // builds.
        Build("bad");
        // The event outlives the test, so the handler has to be taken off again.
        Log.Written -= Count;
        Assert.Equal(1, times);
    }

    [Fact]
    public void Styles_lie_below_what_an_element_says()
    {
        Author("styles/look.xml", """
                <styles><color name="gold" value="#FFCC00"/>
                  <style element="label" fontSize="30"/><style name="title" fontSize="60" color="gold" bold="true"/></styles>
                """);
        Author("templates/page.xml", "<rect><label name='a'/><label name='b' style='title' bold='false'/></rect>");
        SceneObject root = Build("page");
        Label plain = root.Find("a")!.GetComponent<Label>()!;
        Label title = root.Find("b")!.GetComponent<Label>()!;
        // For b, the named style's 60 beats the 30 meant for all labels, and the element's own
        // bold='false' beats the style's true. The colour is found by its name, gold.
        Assert.Equal((30f, 60f, Rgba.Parse("#FFCC00"), false), (plain.FontSize, title.FontSize, title.Color, title.Bold));
    }

    [Fact]
    public void A_preview_shows_samples_and_runs_no_code_of_the_game()
    {
        Author("templates/page.xml", """
            <rect><TestHook/><column id="list"/><label id="row" active="false" text="row" sample="list 3"><TestHook/></label></rect>
            """);
        TestHook.Created.Clear();
        SceneObject root = Assets.Get<Template>("page")!.Preview();
        // The sample asks for three copies of the row in the element with the id list. They are
        // shown active although the row itself is written as inactive.
        Assert.Equal(3, root.Find("list")!.Children.Count);
        Assert.True(root.Find("list/row")!.ActiveInHierarchy);
        Assert.Empty(TestHook.Created);
    }

    [Fact]
    public void A_component_added_to_a_placed_template_finds_what_is_inside()
    {
        Author("templates/tile.xml", """<template><button><label id="text" text="inner"/></button></template>""");
        Author("templates/page.xml", """<rect><label id="title" text="page"/><tile name="a"><TestRow/></tile><tile name="b"/></rect>""");
        // The text is found inside the tile, where the component was added. The tile has no title,
        // so that one is taken from the surrounding page.
        TestRow row = Build("page").Find("a")!.GetComponent<TestRow>()!;
        Assert.Equal(("inner", "page"), (row.Text.Text, row.Title!.Text));
    }
}
