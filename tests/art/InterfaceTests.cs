/*
 * Checks the parts that screens are put together from: the size of signs, the breaking of lines in
 * narrowed texts, and the hand that shows a child what to drag. Signs and texts are only measured,
 * while the hand runs on a Bench for 240 frames and is looked at after each one.
 */
using Art;
using Kelmo.Tests.Engine;

namespace Kelmo.Tests.Drawings;

public sealed class InterfaceTests
{
    [Fact]
    public void Every_sign_has_a_drawing_of_its_own()
    {
        var outlines = Enum.GetValues<Icon>().ToDictionary(icon => icon, icon => Icons.Of(icon, Pal.Cocoa).Bounds);
        // The longer side counts, so a narrow sign passes if it is tall enough.
        Assert.All(outlines, sign => Assert.InRange(MathF.Max(sign.Value.Width, sign.Value.Height), 36, 80));
    }

    [Theory]
    [InlineData("The tower grew", 1)]
    [InlineData("The tower grew higher and higher today.", 2)]
    [InlineData("The people were building a tower up to the sky. And God mixed up their words!", 3)]
    public void A_narrowed_text_has_no_more_lines_and_no_short_one(string text, int lines)
    {
        TextStyle wide = Ui.Reading(500, 32), narrow = Ui.Narrowed(wide, text);
        float Height(TextStyle style) => new TextBlock(text, style).Height;
        // At a width of 5000 the text is a single line, so the height divided by that one's gives
        // the number of lines.
        Assert.Equal((Height(wide), lines), (Height(narrow), (int)MathF.Round(Height(narrow) / Height(wide with { Width = 5000 }))));
        float longest = new TextBlock(text, narrow).Width, all = new TextBlock(text, wide with { Width = 5000 }).Width;
        // With three lines the whole text must be longer than 2.5 times the longest line, so the
        // lines together lack less than half a line.
        Assert.True(all > longest * (lines - 0.5f), "a line isn't half full");
    }

    /// <summary>The hand must press where the child should, and let go where it should.</summary>
    [Fact]
    public void The_pointing_hand_rests_at_each_stop()
    {
        SceneObject hand = new("Hand") { new PointingHand(new(-200, 0), new(150, 80)) { Drags = true } };
        using var bench = new Bench(hand);
        var still = new HashSet<System.Numerics.Vector2>();
        for (int i = 0; i < 240; i++)
        {
            System.Numerics.Vector2 before = hand.Position;
            bench.Frames(1);
            // The hand rests where it is fully visible and hasn't moved for a frame. The set keeps
            // a place once, however long or often the hand stays there.
            if (hand.Position == before && hand.Alpha == 1) still.Add(hand.Position);
        }
        Assert.Equal([new(-200, 0), new(150, 80)], still.OrderBy(place => place.X));
    }

    [Fact]
    public void What_the_hand_carries_goes_with_its_finger_and_lies_in_its_place_again()
    {
        SceneObject thing = new Prop(Ui.Right, at: (-200, 0)), hand = new("Hand") { new PointingHand(new(-200, 0), new(150, 0)) { Drags = true, Carried = thing } };
        using var bench = new Bench(thing, hand);
        float first = thing.X, farthest = first;
        bool isBack = false;
        for (int i = 0; i < 240; i++)
        {
            bench.Frames(1);
            farthest = MathF.Max(farthest, thing.X);
            // Being at the start counts only after the thing has left it, or the first frame would
            // already pass for a return.
            isBack |= farthest > first && thing.X == first;
        }
        // 350 is the way from -200 to 150: the thing goes as far as the hand does.
        Assert.Equal((350, true), (MathF.Round(farthest - first), isBack));
    }
}
