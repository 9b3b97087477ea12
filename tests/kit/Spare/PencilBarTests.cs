using Drawing;
using Painting.Settings;
using SkiaSharp;

namespace Kelmo.Tests.Kit;

public sealed class PencilBarTests
{
    [Theory]
    [InlineData(6, 0, 0)]
    [InlineData(6, 0.1f, 0)]
    [InlineData(6, 0.5f, 2)]
    [InlineData(6, 0.51f, 3)]
    [InlineData(6, 1, 5)]
    [InlineData(49, 1, 48)]
    public void Each_pencil_has_its_part_of_the_bar(int count, float value, int chosen)
    {
        using var bench = new Engine.Bench();
        SKColor[] colours = [.. Enumerable.Range(0, count).Select(i => new SKColor((byte)(5 * i), 90, 90))];
        SimplePencil[] pencils = [.. colours.Select(colour => new SimplePencil { selectedImage = new SceneObject("Mark"), myImage = new Image { Tint = colour } })];
        var preview = new Image();
        var bar = new ColorUI { currentColorImage = preview, palletes = colours, pencils = [.. pencils] };
        var slider = new Art.ToySlider(_ => { }, value: 0.3f);
        var swap = new ColorSwap { verticalSlider = slider, selectedScale = new(1.2f), unselectedScale = new(0.8f) };
        slider.OnChange = _ => swap.SliderChage();
        Scenes.Active.Add(new SceneObject("Bar") { bar }, new SceneObject("Swap") { swap, slider }, new SceneObject("Pencils") { pencils.Select(pencil => new SceneObject("Pencil") { pencil }) });
        bench.Frames(1);
        slider.Value = value;
        Assert.Equal((colours[chosen], colours[chosen]), (bar.GetCurrentColor(), preview.Tint));
        Assert.Equal([chosen], Enumerable.Range(0, count).Where(i => pencils[i].Object.Scale.X > 1));
        slider.Value = 0.7f;                                          // too soon
        Assert.Equal(colours[chosen], bar.GetCurrentColor());
    }
}
