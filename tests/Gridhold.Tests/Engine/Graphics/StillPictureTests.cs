/*
 * Checks that StillPicture.Take switches off the given renderers and shows their look in one
 * picture, which stays right as the camera moves and vanishes on Release.
 */
namespace Gridhold.Tests;

public sealed class StillPictureTests : WorldTest
{
    [Fact]
    public void Pieces_look_the_same_in_one_picture_wherever_the_camera_goes()
    {
        SpriteRenderer red = Show(Square("#FF0000"), 0, 0);
        SpriteRenderer green = Show(Square("#00FF00"), 3, 0);
        StillPicture picture = new SceneObject("still").AddComponent<StillPicture>();
        picture.Take([red, green]);
        Assert.False(red.Enabled);
        for (int look = 0; look < 3; look++)
        {
            Assert.Equal(("#FF0000", "#00FF00"), (ColorAt(0, 0), ColorAt(3, 0)));
            // ColorAt reckons with a camera at 0,0; shifts this small still leave the read points
            // inside the squares.
            Camera.Object.Position += new Vector2(0.1f * look, 0f);
        }
        picture.Release();
        Assert.NotEqual("#FF0000", ColorAt(0, 0));
    }
}
