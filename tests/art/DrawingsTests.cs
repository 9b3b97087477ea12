/*
 * Tests the drawings themselves, the pages to colour and the animals that walk. Animals and things
 * are found by reflection, so a new one is drawn here without being listed. The tests of
 * ColouringPage find an area by a point, give it a colour, and check both IsDone and what Pixel
 * reads from the painted page. The walking dog is moved by hand on a Bench, frame by frame, while
 * its AnimalView is asked what it makes of that.
 */
using System.Reflection;
using Art;
using Kelmo.Tests.Engine;
using SkiaSharp;

namespace Kelmo.Tests.Drawings;

public sealed class DrawingsTests
{
    /// <summary>A slip in a path shows only when it is drawn, and in a game that would be in the middle of play.</summary>
    [Fact]
    public void Every_animal_and_every_thing_can_be_drawn()
    {
        var drawings = new List<(string Name, Picture Picture)>();
        foreach (FieldInfo field in typeof(Animals).GetFields())
            if (field.GetValue(null) is Animal animal)
                foreach (Picture picture in animal.Movement.Append(animal.Standing).Append(animal.Head)) drawings.Add((field.Name, picture));
        // Only methods that take one parameter, or two with a colour as the second, are drawn;
        // others are passed over.
        foreach (MethodInfo thing in typeof(Things).GetMethods(BindingFlags.Static | BindingFlags.Public))
            if (thing.GetParameters() is [_] or [_, { ParameterType.Name: nameof(SKColor) }])
                drawings.Add((thing.Name, Pen.Draw(pen => thing.Invoke(null, thing.GetParameters().Length == 1 ? [pen] : [pen, Pal.Coral]))));
        Assert.All(drawings.AsParallel().Select(drawing => (drawing.Name, drawing.Picture.Size)), drawing => Assert.InRange(drawing.Size.X, 10, 500));
    }

    [Fact]
    public void A_tapped_area_of_a_colouring_page_takes_the_colour_where_it_is_seen()
    {
        // The house is moved and mirrored, so AreaAt must go by where an area is seen and not by
        // the coordinates it was drawn with.
        var page = new ColouringPage(pen => pen.At(60, 0, 2, () => Things.House(pen, Pal.Coral), flip: true));
        SKPoint door = new(120, -40), roof = new(60, -310);
        Assert.Equal(Pal.Coral, page.AreaAt(door.X, door.Y)!.Colour);
        // A point outside the drawing belongs to no area.
        Assert.Null(page.AreaAt(60, -400));
        page.Give(page.AreaAt(door.X, door.Y)!, Pal.Denim);
        Assert.Equal(Pal.Denim, Pixel(page.Picture, door));
        Assert.NotEqual(Pal.Denim, Pixel(page.Picture, roof));
        // The door has a colour, but other areas are still bare.
        Assert.False(page.IsDone);
        foreach (ColouringPage.Area area in page.Areas) page.Give(area, area.Colour);
        Assert.True(page.IsDone);
    }

    /// <summary>A child who colours a lamb or an old man's beard as the example shows has finished it.</summary>
    [Theory, InlineData(nameof(Pal.Milk)), InlineData(nameof(Pal.Silver))]
    public void What_is_white_in_a_drawing_may_stay_white_or_be_painted_white(string white)
    {
        // A colour can't be an argument of an attribute, so the case gives the field's name and
        // the value is looked up.
        var colour = (SKColor)typeof(Pal).GetField(white)!.GetValue(null)!;
        var page = new ColouringPage(pen =>
        {
            // Two boxes side by side: coral from -100 to 0 and the white one from 0 to 100, so the
            // points at -50 and 50 hit one each.
            pen.Fill(Shape.Box(-100, -100, 100, 200, 0), Pal.Coral);
            pen.Fill(Shape.Box(0, -100, 100, 200, 0), colour);
        });
        ColouringPage.Area cloak = page.AreaAt(-50, 0)!, lamb = page.AreaAt(50, 0)!;
        Assert.False(page.IsDone);
        page.Give(lamb, SKColors.White);
        // The painted lamb doesn't finish the page, because the coral cloak is still bare.
        Assert.Equal((false, SKColors.White), (page.IsDone, Pixel(page.Picture, new(50, 0))));
        page.Clear(lamb);
        page.Give(cloak, SKColors.White);
        // The lamb is bare again and the cloak is white instead of coral, yet the page is done: a
        // white area may stay bare, and any other needs some colour, not its own.
        Assert.True(page.IsDone);
    }

    /// <summary>Bread is known by its cuts. On a page to colour they would only be in the way.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_light_stroke_has_an_edge_where_a_drawing_is_only_looked_at(bool showsStrokes)
    {
        static void Loaf(Pen pen)
        {
            pen.Fill(Shape.Box(-50, -50, 100, 100, 0), Pal.Straw);
            pen.Stroke(Shape.Curve(-30, 0, 30, 0), Pal.Linen, 20);
        }
        var page = new ColouringPage(Loaf) { ShowsStrokes = showsStrokes };
        SKColor ground = Pixel(page.Picture, new(0, 30));
        // The stroke is 20 wide around y = 0 and reaches to -10, so -11 lies just outside it,
        // where only an edge can differ from the ground.
        Assert.Equal(showsStrokes, Pixel(page.Picture, new(0, -11)) != ground);
        Assert.Equal(ground, Pixel(page.Picture, new(0, 0)));
        // The stroke is no area to colour, with its edge or without.
        Assert.Single(page.Areas);
    }

    [Fact]
    public void An_animal_walks_while_it_is_moved_and_looks_where_it_goes()
    {
        var view = new AnimalView(Animals.Dog);
        var dog = new SceneObject("Dog") { view };
        using var bench = new Bench(dog);
        bench.Seconds(0.5f);
        Assert.False(view.IsMoving);
        for (int frame = 0; frame < 30; frame++)
        {
            // Each sixth frame brings no step, and the view must still count as moving in it. Over
            // 30 frames the dog goes 25 times 2 units to the left.
            dog.Position -= new Vector2(frame % 6 == 5 ? 0 : 2, 0);      // as physics does it: not in every frame
            bench.Frames(1);
            Assert.True(view.IsMoving && view.FacesLeft);
        }
        bench.Seconds(0.5f);
        // At rest it goes on looking to where it went last.
        Assert.True(!view.IsMoving && view.FacesLeft);
    }

    /// <summary>
    /// Draws the picture shifted so that the wanted point falls on a bitmap of one pixel.
    /// </summary>
    static SKColor Pixel(Picture picture, SKPoint at)
    {
        using var bitmap = new SKBitmap(1, 1);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-at.X, -at.Y);
        picture.Draw(canvas);
        return bitmap.GetPixel(0, 0);
    }
}
