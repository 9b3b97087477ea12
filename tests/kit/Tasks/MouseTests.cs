/*
 * Moves the mouse and presses keys in an open world, and checks what answers to them. MouseAnswer
 * has to be in the scene: it enlarges what lies under the pointer, which the tests read from
 * Magnify after some frames. Keys are read back through Input.Horizontal.
 */
using Art;
using SkiaSharp;

namespace Kelmo.Tests.Kit;

public sealed class MouseTests : WorldTests
{
    static readonly Picture square = new(canvas => canvas.DrawRect(-40, -40, 80, 80, new SKPaint()));

    [Fact]
    public void What_can_be_pressed_or_taken_comes_nearer_under_the_mouse_and_what_has_to_be_found_does_not()
    {
        SceneObject button = new("Button", at: (-300, 0)) { new RoundButton(Icon.Play, Pal.Olive, () => { }) },
            piece = new("Piece") { new Image(square) { Touchable = true }, new DragPiece() },
            hidden = new("Hidden", at: (300, 0)) { new Image(square) { Touchable = true }, new Tap(() => { }) };
        Open(new SceneObject("Mouse") { new MouseAnswer() }, button, piece, hidden);
        Assert.Equal((true, false, false), Nearer(-300));
        Assert.Equal((false, true, false), Nearer(0));
        Assert.Equal((false, false, false), Nearer(300));

        (bool, bool, bool) Nearer(float x)
        {
            World.Current.Input.PointerMove(new Vector2(x, 0));
            Frames(20);
            // Growing takes some frames, and 1.01 ignores a tiny rest of it on the object that the
            // pointer has just left.
            return (button.Magnify > 1.01f, piece.Magnify > 1.01f, hidden.Magnify > 1.01f);
        }
    }

    [Fact]
    public void A_piece_that_has_found_its_place_lies_still_under_the_mouse()
    {
        SceneObject piece = new("Piece") { new Image(square) { Touchable = true }, new DragPiece() }, place = new("Place") { new TapArea(80, 80) { Touchable = false }, new DropPlace() };
        Open(new SceneObject("Mouse") { new MouseAnswer() }, place, piece);
        // Puts the piece in without a finger, so nothing but the mouse can change its size
        // afterwards.
        piece.Get<DragPiece>().PutInto(place.Get<DropPlace>());
        Frames(20);
        World.Current.Input.PointerMove(new Vector2(5, 0));
        Frames(20);
        Assert.Equal(1, piece.Magnify);
    }

    [Fact]
    public void A_and_D_steer_as_the_arrows_do()
    {
        Open(new SceneObject("Nothing"));
        foreach (var (key, way) in new[] { (Key.A, -1), (Key.Left, -1), (Key.D, 1), (Key.Right, 1) })
        {
            World.Current.Input.KeyDown(key);
            Frames(1);
            Assert.Equal(way, Input.Horizontal);
            // Released before the next key, so each direction is measured alone.
            World.Current.Input.KeyUp(key);
            Frames(1);
        }
    }
}
