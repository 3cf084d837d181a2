/*
 * Turns a sequence into a JSON array, keeping its order and its nulls, and throws on an element
 * type without a JSON form.
 */
using System.Text.Json.Nodes;

public static class JsonBuilder
{
    public static JsonArray BuildList<T>(IEnumerable<T> list)
    {
        var array = new JsonArray();
        foreach (var item in list)
        {
            // A node can have only one parent. A parentless one is put in itself and belongs to
            // this array afterwards; if it comes up again in the list, it is cloned.
            array.Add(item switch
            {
                null => null,
                JsonNode node => node.Parent is null ? node : node.DeepClone(),
                int or long or double or float or bool or string => JsonValue.Create(item),
                _ => throw new ArgumentException($"{item.GetType()} has no JSON form."),
            });
        }
        return array;
    }
}
