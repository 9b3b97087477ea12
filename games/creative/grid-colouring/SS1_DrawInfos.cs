namespace Kelmo.Games.JardimDeSalomao;

/// <summary>A drawing to be planted.</summary>
/// <param name="ColorInfos">For each bed, from the upper left one on, the digit of its colour.</param>
public sealed record SS1_DrawInfos(string ColorInfos)
{
    public const int Side = 10, Beds = Side * Side;

    /// <summary>What has been planted for it so far, bed by bed in the same digits.</summary>
    public string Planted { get; set; } = new('0', Beds);

    /// <summary>Where it lies in the garden.</summary>
    public Section Section { get; } = Section.Around(ColorInfos);

    /// <summary>As the king has drawn it.</summary>
    public Picture DrawSprite { get; } = Pictures.Drawing(ColorInfos);

    /// <summary>Its shape in the garden's soil, without colours.</summary>
    public Picture Dug { get; } = Pictures.DugFor(ColorInfos);

    /// <summary>An empty line parts two drawings, and a dot is white.</summary>
    public static List<SS1_DrawInfos> Read(IEnumerable<string> lines)
    {
        var drawings = new List<SS1_DrawInfos>();
        string beds = "";
        foreach (string line in lines.Where(line => !line.StartsWith('#')).Append(""))
        {
            beds += line.Trim().Replace('.', '0');
            if (line.Trim() != "" || beds == "") continue;
            if (beds.Length != Beds || beds.Any(digit => digit is < '0' or > '4'))
                throw new FormatException($"Drawing {drawings.Count + 1} hasn't ten rows of ten beds with . 1 2 3 4");
            drawings.Add(new SS1_DrawInfos(beds));
            beds = "";
        }
        return drawings;
    }
}
