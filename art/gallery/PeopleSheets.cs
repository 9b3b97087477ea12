using System.Reflection;

namespace Art.Gallery;

static class PeopleSheets
{
    static readonly Sheet people = new("people", 180, 260, columns: 8) { Scale = 1 };
    static readonly Sheet poses = new("poses", 180, 260, columns: 8) { Scale = 1 };

    static PeopleSheets()
    {
        foreach (FieldInfo field in typeof(Cast).GetFields())
            if (field.GetValue(null) is Figure figure) people.Add(field.Name, pen => figure.Draw(pen, Pose.Stand));
        foreach (FieldInfo field in typeof(Pose).GetFields(BindingFlags.Static | BindingFlags.Public))
            if (field.GetValue(null) is Pose pose) poses.Add(field.Name, pen => Cast.Shepherd.Draw(pen, pose));
    }
}
