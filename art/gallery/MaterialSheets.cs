using System.Reflection;

namespace Art.Gallery;

/// <summary>One scene and one animal in every material.</summary>
static class MaterialSheets
{
    static readonly Sheet materials = new("materials", 560, 320, columns: 3) { OneByOne = true }, alone = new("materials-alone", 200, 170, columns: 6);

    static MaterialSheets()
    {
        Picture story = Pen.Draw(pen =>
        {
            Scenery.Hills.Draw(pen.Canvas);
            pen.At(-190, 320, 1.9f, () => Cast.Shepherd.Draw(pen, Pose.Wave));
            pen.At(200, 320, 1.8f, () => Animals.Sheep.Draw(pen));
        }, Scenery.Hills.Bounds);
        foreach (FieldInfo field in typeof(Material).GetFields())
        {
            if (field.GetValue(null) is not Material material) continue;
            materials.Add(field.Name, material.Of(story));
            alone.Add(field.Name, material.Of(Animals.Cat.Standing));
        }
    }
}
