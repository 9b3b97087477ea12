using System.Reflection;

namespace Art.Gallery;

static class AnimalSheets
{
    static readonly Sheet
        animals = new("animals", 180, 180, columns: 8),
        moving = new("animals-moving", 180, 180, columns: 8),
        heads = new("animals-heads", 120, 120, columns: 12);

    static AnimalSheets()
    {
        foreach (FieldInfo field in typeof(Animals).GetFields())
        {
            if (field.GetValue(null) is not Animal animal) continue;
            animals.Add(field.Name, animal.Standing);
            moving.Add(field.Name, animal.Movement.ElementAt(2));
            heads.Add(field.Name, animal.Head);
        }
        foreach (Badge badge in Enum.GetValues<Badge>()) heads.Add($"Wolf, {badge}", new Wolf(Denim, badge).DrawHead);
    }
}
