namespace Art.Gallery;

static class AnimalSheets
{
    static readonly Sheet animals = new("animals")
    {
        { "Sheep", Sheep.Standing },
        { "Wolf", new Wolf(Denim, Badge.Drop).Draw },
    };
}
