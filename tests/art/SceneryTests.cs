using System.Reflection;
using Art;
using SkiaSharp;

namespace Kelmo.Tests.Drawings;

public sealed class SceneryTests
{
    static IEnumerable<(string Name, T Value)> All<T>(Type type) =>
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public)
        where field.FieldType == typeof(T)
        select (field.Name, (T)field.GetValue(null)!);

    [Theory, InlineData(Daylight.Noon), InlineData(Daylight.Dawn), InlineData(Daylight.Evening), InlineData(Daylight.Night), InlineData(Daylight.Storm)]
    public void Every_background_covers_its_whole_screen(Daylight hour)
    {
        const float Small = 0.125f;
        Assert.All(All<Picture>(typeof(Scenery)).AsParallel().Select(it => (it.Name, Pixels(it.Value.In(hour), it.Value.Bounds, Small))),
            it => Assert.DoesNotContain(it.Item2, pixel => pixel.Alpha < 255));
    }

    /// <summary>It isn't painted anew each time when its screen opens.</summary>
    [Fact]
    public void A_land_at_another_hour_stays_the_same_picture()
    {
        Assert.Same(Scenery.Hills, Scenery.Hills.In(Daylight.Noon));
        Assert.Same(Scenery.Hills.In(Daylight.Night), Scenery.Hills.In(Daylight.Night));
        Assert.Same(Vistas.Sea.In(Daylight.Dawn).Far, Vistas.Sea.In(Daylight.Dawn).Far);
    }

    /// <summary>A child who runs to the right must not see where a layer begins again.</summary>
    [Theory, InlineData(Daylight.Noon), InlineData(Daylight.Dawn), InlineData(Daylight.Evening), InlineData(Daylight.Night), InlineData(Daylight.Storm)]
    public void The_end_of_an_endless_layer_fits_its_beginning(Daylight hour)
    {
        var strips = All<Vista>(typeof(Vistas)).Select(it => (it.Name, Value: it.Value.In(hour)))
            .SelectMany(it => new[] { (it.Name, it.Value.Far), (it.Name, it.Value.Middle), (it.Name, it.Value.Near) });
        Assert.All(strips, strip =>
        {
            SKRect whole = strip.Item2.Bounds;
            SKColor[] first = Pixels(strip.Item2, SKRect.Create(whole.Left + Land.Overlap, whole.Top, 1, whole.Height));
            SKColor[] afterLast = Pixels(strip.Item2, SKRect.Create(whole.Right - Land.Overlap, whole.Top, 1, whole.Height));
            Assert.All(first.Zip(afterLast), pair => Assert.InRange(Math.Abs(pair.First.Green - pair.Second.Green), 0, 24));
        });
    }

    /// <summary>What is painted over the edge lies on the next strip: without the same grain it shows as a line.</summary>
    [Fact]
    public void The_paper_of_a_strip_goes_on_over_its_edge()
    {
        Picture strip = Land.Strip(land =>
        {
            land.Pen.Mark(Shape.Box(-10, 0, land.Width + 20, land.Height, 0), Pal.Plum);
            land.Grain();
        }, width: 1024, height: 200);
        SKRect whole = strip.Bounds;
        SKColor[] over = Pixels(strip, SKRect.Create(whole.Right, whole.Top, 1, whole.Height)), next = Pixels(strip, SKRect.Create(whole.Left + 2 * Land.Overlap, whole.Top, 1, whole.Height));
        Assert.All(over.Zip(next), pair => Assert.InRange(Math.Abs(pair.First.Green - pair.Second.Green), 0, 2));
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1680, 720)]
    [InlineData(720, 1280)]
    public void On_the_map_every_theme_has_its_room(int width, int height)
    {
        using var world = new World();
        world.Camera.ScreenSize = new(width, height);
        for (int theme = 1; theme <= ThemeMap.Themes; theme++)
        {
            SKRect cloud = On(ThemeMap.Spot(theme), ThemeMap.Cloud);
            Assert.InRange(MathF.Max(-cloud.Left, cloud.Right), 0, width / 2);
            for (int other = Math.Max(1, theme - 7); other <= Math.Min(ThemeMap.Themes, theme + 7); other++)
                Assert.False(other != theme && cloud.IntersectsWith(On(ThemeMap.Spot(other), ThemeMap.Cloud)), $"Clouds {theme} and {other} touch");
        }
    }

    static SKRect On(System.Numerics.Vector2 place, Picture picture)
    {
        SKRect b = picture.Bounds;
        return new SKRect(place.X + b.Left, -place.Y + b.Top, place.X + b.Right, -place.Y + b.Bottom);
    }

    static SKColor[] Pixels(Picture picture, SKRect area, float scale = 1)
    {
        using var bitmap = new SKBitmap((int)(area.Width * scale), (int)(area.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        canvas.Translate(-area.Left, -area.Top);
        picture.Draw(canvas);
        return bitmap.Pixels;
    }
}
