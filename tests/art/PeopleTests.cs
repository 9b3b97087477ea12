using Art;
using Kelmo.Tests.Engine;
using SkiaSharp;

namespace Kelmo.Tests.People;

public sealed class PeopleTests
{
    const int Size = 48;

    [Fact]
    public void No_two_people_of_the_cast_look_the_same()
    {
        (string Name, byte[] Pixels)[] all =
            [.. from field in typeof(Cast).GetFields() let person = field.GetValue(null) as Figure where person is not null select (field.Name, Small(person))];
        Assert.True(all.Length > 100);
        for (int i = 0; i < all.Length; i++)
            for (int j = 0; j < i; j++)
            {
                int different = Differences(all[i].Pixels, all[j].Pixels);
                bool isSamePerson = all[i].Name.StartsWith(all[j].Name) || all[j].Name.StartsWith(all[i].Name);       // Naaman and NaamanHealed
                Assert.True(different > 120 || isSamePerson, $"{all[i].Name} and {all[j].Name} can't be told apart ({different})");
            }
    }

    [Fact]
    public void A_movement_that_passes_gives_way_to_the_one_before()
    {
        var kiro = new FigureView(Cast.Kiro) { Also = [Gesture.Walk, Gesture.Throw] };
        using var bench = new Bench(new SceneObject("Kiro") { kiro });
        bench.World.Gallery.FitTo(1280, 720);
        kiro.Do(Gesture.Walk);
        bench.Seconds(Gesture.Walk.Seconds);                          // one round: the first picture again
        SKRect walking = kiro.Bounds;
        kiro.Do(Gesture.Throw);
        bench.Seconds(0.2f);
        float thrown = kiro.RightHand.Position.Y;
        bench.Seconds(Gesture.Throw.Seconds);
        Assert.True(thrown > kiro.RightHand.Position.Y + 20, "the hand is up only while he throws");
        Assert.Equal(walking, kiro.Bounds);
    }

    [Fact]
    public void Who_walks_somewhere_looks_there_arrives_and_stands_still()
    {
        var peter = new FigureView(Cast.Peter) { Also = [Gesture.Walk] };
        var it = new SceneObject("Peter", at: (100, 0)) { peter };
        using var bench = new Bench(it);
        SKRect standing = peter.Bounds;
        Tween walk = peter.WalkTo(new Vector2(-100, 0));
        bench.Seconds(1);
        Assert.True(peter.FacesLeft);
        Assert.InRange(it.X, -20, 20);                                // a hundred units a second
        bench.Seconds(1.1f);
        Assert.True(walk.IsDone);
        Assert.Equal(-100, it.X);
        peter.FacesLeft = false;
        Assert.Equal(standing, peter.Bounds);
    }

    [Fact]
    public void Whatever_somebody_does_was_painted_before_the_scene_began()
    {
        bool talks = false;
        var kiro = new FigureView(Cast.Kiro) { Also = [Gesture.Walk, Gesture.Cheer], TalksWhile = () => talks };
        using var bench = new Bench(new SceneObject("Kiro") { kiro });
        bench.World.Gallery.FitTo(320, 180);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(320, 180));
        var painter = new Painter(bench.World);
        foreach (bool left in new[] { false, true })
            foreach (Gesture gesture in new[] { Gesture.Walk, Gesture.Cheer, Gesture.Idle })
            {
                (kiro.FacesLeft, talks) = (left, gesture == Gesture.Idle);
                kiro.Do(gesture);
                for (int frame = 0; frame < 240; frame++)             // long enough for a blink
                {
                    bench.Frames(1);
                    painter.Draw(surface.Canvas, 320, 180);
                }
            }
        Assert.Equal(0, bench.World.Gallery.PaintedInPlay);
    }

    static int Differences(byte[] one, byte[] other)
    {
        int count = 0;
        for (int i = 0; i < one.Length; i++)
            if (Math.Abs(one[i] - other[i]) > 40) count++;
        return count;
    }

    static byte[] Small(Figure person)
    {
        using var bitmap = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(Size / 2, Size - 2);
        canvas.Scale(Size / 240f);
        person.Draw(new Pen(canvas), person.Stance, shadow: false);
        return bitmap.Bytes;
    }
}
