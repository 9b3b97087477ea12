/*
 * Sets three clouds drifting before a balcony, each moved by its own EachFrame.
 */
namespace Kelmo.Games.ServoImpiedoso;

/// <summary>High over the roofs of the town; clouds race by.</summary>
sealed class Balcony : SceneObject
{
    const float Edge = 800, Pace = 46;

    public Balcony() : base("Balcony")
    {
        Add(new Prop(Pictures.Balcony));
        Add([Cloud(-420, 236, 1), Cloud(120, 270, 0.7f), Cloud(560, 210, 1.15f)]);
    }

    static Prop Cloud(float x, float y, float size)
    {
        var cloud = new Prop(Pictures.Cloud, at: (x, y), scale: size);
        // Small clouds are slower and so seem farther: size 0.7 makes 32.2 a second. Beyond 800
        // they return to -800.
        cloud.Add(new EachFrame(() => cloud.X = cloud.X > Edge ? -Edge : cloud.X + Pace * size * Time.Delta));
        return cloud;
    }
}
